namespace Tembra.Games.Guided.Game527;

/// <summary>
/// Each challenge shows one word picture and then another in its place, over two options with a frame for each
/// challenge.
/// </summary>
public sealed class Override_GP_Game_527_ChallengeController : GuidedController
{
    public const int FramedChallenges = 3;
    private const double FirstWordFadeTime = 0.5;
    private const double SecondWordDelay = 0.2;

    /// <summary>By challenge.</summary>
    public required MidWords[] midWords;

    public override PlayRules PlayRules { get; } =
        PlayRules.FramedHint with
        {
            AvatarCheers = false,
            DemoOption = 0,
            FeedbackDelay = 0.2,
            SkipFadeTime = 0.35,
            Cheer = Cheer.Reward | Cheer.Mark,
            GrowTime = 0,
        };

    private MidWords Words => midWords[ChallengeId - 1];

    public void FadeInMidWords()
    {
        Fade(Words.firstWord, 0, FirstWordFadeTime);
        After(SecondWordDelay, () => Fade(Words.secondWord, 1));
    }
}

public sealed record MidWords(SceneObject firstWord, SceneObject secondWord);
