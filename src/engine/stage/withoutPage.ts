// Outside a browser (tests, tools) the drawing library misses one thing when it is loaded.

(globalThis as { navigator?: object }).navigator ??= { userAgent: '', platform: '' };
