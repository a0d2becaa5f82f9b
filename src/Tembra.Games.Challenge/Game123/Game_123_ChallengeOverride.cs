namespace Tembra.Games.Challenge.Game123;

/// <summary>
/// A right tap is marked until its feedback ends and makes the avatar smile. Wrong taps never end a challenge.
/// </summary>
public sealed class Game_123_ChallengeOverride : ChallengeController
{
    public override PlayRules PlayRules { get; } =
        PlayRules.Marked with
        {
            ClearsMarks = true,
            CelebrationTrigger = "Av_F_Happy",
        };
}
