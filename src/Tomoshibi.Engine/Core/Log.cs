namespace Tomoshibi.Engine;

public enum LogLevel
{
    Info,
    Warning,
    Error,
    Exception,
}

/// <summary>The program's log. Tests replace <see cref="Write"/> to see what was said.</summary>
public static class Log
{
    /// <summary>Release builds raise this to errors only.</summary>
    public static LogLevel Minimum { get; set; } = LogLevel.Info;

    public static Action<LogLevel, string> Write { get; set; } = WriteToConsole;

    /// <summary>What somebody has asked for, by a switch or a step of a script: written whatever the minimum is.</summary>
    public static void Asked(string text) => Write(LogLevel.Info, text);

    public static void Info(string text) => Add(LogLevel.Info, text);

    public static void Warning(string text) => Add(LogLevel.Warning, text);

    public static void Error(string text) => Add(LogLevel.Error, text);

    public static void Exception(Exception exception) => Add(LogLevel.Exception, exception.ToString());

    static void Add(LogLevel level, string text)
    {
        if (level >= Minimum) Write(level, text);
    }

    static void WriteToConsole(LogLevel level, string text)
    {
        var output = level >= LogLevel.Error ? Console.Error : Console.Out;
        output.WriteLine(level == LogLevel.Info ? text : $"{level}: {text}");
    }
}
