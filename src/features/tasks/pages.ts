// The pages of the task window.
export const enum TaskPage {
  Story = 0,
  Main = 1,
  Daily = 2,
}
