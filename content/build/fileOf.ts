// Resources are named after their files: "fight_jpg".

export const fileOf = (resource: string): string => resource.replace(/_[a-z\d]+$/, '');
