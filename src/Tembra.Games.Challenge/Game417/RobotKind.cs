namespace Tembra.Games.Challenge.Game417;

/// <summary>What one of the three robots runs on: how it looks, and the triggers of its moves.</summary>
/// <param name="Pause">Seconds between eating and switching on.</param>
/// <param name="Sparkle">Its entry among the game's sparkles when all three robots are there.</param>
public sealed record RobotKind(
    Hue Hue,
    Thing Energy,
    string Eats,
    double Pause,
    string SwitchesOn,
    string Celebrates,
    int Sparkle
)
{
    public static readonly RobotKind Sound = new(
        Hue.Blue,
        Pictures.Note,
        "RobotSound_Eat",
        0.3,
        "RobotSound_ON",
        "RobotSound_Celebration",
        3
    );
    public static readonly RobotKind Heat = new(
        Hue.Red,
        Pictures.Fire,
        "Robot_Heat_Door",
        0.4,
        "Robot_Heat_Door_2",
        "Robot_Heat_Celebration",
        1
    );
    public static readonly RobotKind Light = new(
        Hue.Yellow,
        Pictures.LightBulb,
        "RobotLight_Door_Open",
        0.4,
        "RobotLight_Door_Close",
        "RobotLight_Celebration",
        2
    );

    /// <summary>A picture of its own, since what gives energy may also be among the options.</summary>
    public Sprite Sign { get; } =
        Composed.Painted(
            $"sign of the {Hue} robot",
            Thing.Size,
            Thing.Size,
            canvas => canvas.DrawFitted(Energy, Composed.Around(0, 0, Thing.Size, Thing.Size))
        );

    /// <summary>In the order of their own challenges.</summary>
    public static readonly RobotKind[] All = [Sound, Heat, Light];

    /// <summary>The robot that an option is for, if any.</summary>
    public static RobotKind? For(int challenge, int option) =>
        (challenge, option) switch
        {
            (1, _) or (4, 2) or (5, 1) => Sound,
            (2, _) or (4, 1) or (5, 0) => Heat,
            (3, _) or (4, 0) or (5, 2) => Light,
            _ => null,
        };
}
