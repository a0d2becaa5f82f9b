namespace Tembra.Testing.App.Playtesting;

/// <summary>The kind of child that the playtester is.</summary>
public enum Style
{
    Perfect,

    /// <summary>Errs once in every round, and three times in the last.</summary>
    Mistakes,

    /// <summary>Knows every answer, and has only the arrows and Enter.</summary>
    Keyboard,

    /// <summary>Has walked away.</summary>
    Idle,

    /// <summary>Taps, drags and presses keys at random for two minutes, and then calms down.</summary>
    Random,
}
