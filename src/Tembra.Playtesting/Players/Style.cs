namespace Tembra.Playtesting.Players;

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

    /// <summary>
    /// Knows every answer, but thinks until the host has asked again, and watches the ending without a move.
    /// </summary>
    Hesitant,

    /// <summary>
    /// Repeats every right move, answers twice as a prompt ends, and in one round errs until it is moved on.
    /// </summary>
    Hasty,

    /// <summary>Errs in every round until the game moves on, or has forgiven her nine times.</summary>
    Stuck,

    /// <summary>
    /// Does what comes before each question, then waits until the round is over or has been asked four times more.
    /// </summary>
    Waiting,

    /// <summary>
    /// Knows every answer, but looks away for a while shortly before a round is done, and then goes on.
    /// </summary>
    Returning,

    /// <summary>
    /// Knows every answer, and plays on a touch screen with a thumb that rests there, a palm that the system takes
    /// back, and both hands at once.
    /// </summary>
    Fingers,

    /// <summary>
    /// Knows every answer, but first taps what is to be carried, and pulls at what is to be tapped, until helped.
    /// </summary>
    Clumsy,

    /// <summary>
    /// Knows every answer, but first lifts things and puts them back, counts them, and presses what is not lit yet.
    /// </summary>
    Whimsical,

    /// <summary>Knows no answer, and taps or carries anything that is offered, until each round is over.</summary>
    Guessing,

    /// <summary>Taps, drags and presses keys at random for two minutes, and then calms down.</summary>
    Random,
}
