namespace Tembra.Games.Guided.Game527;

/// <summary>Each challenge shows one word picture and then another in its place, over two options with a frame for each challenge.</summary>
public sealed class Override_GP_Game_527_ChallengeController : GuidedController
{
    private const double QuickFade = 0.35;
    public const int FramedChallenges = 3;
    private const double FirstWordFadeTime = 0.5;
    private const double SecondWordDelay = 0.2;

    public required SceneObject firstWord;
    public required SceneObject secondWord;

    /// <summary>By challenge.</summary>
    public required MidWords[] midWords;

    public override PlayRules PlayRules { get; } =
        PlayRules.FramedHint with
        {
            DemoOption = 0,
            FeedbackDelay = 0.2,
            SkipFadeTime = QuickFade,
            Cheer = Cheer.Reward | Cheer.Mark,
            GrowTime = 0,
        };

    public void FadeInFirstWord() => Fade(firstWord, 1);

    public void FadeInMidWords()
    {
        Fade(firstWord, 0, FirstWordFadeTime);
        After(SecondWordDelay, () => Fade(secondWord, 1));
    }

    public void FadeOutMidWords()
    {
        Fade(firstWord, 0);
        Fade(secondWord, 0);
    }

    protected override void OnChallengeStarting(int challenge) => UpdateMidWords(midWords[challenge - 1]);

    protected override void OnChallengeEnding(int challenge) => FadeOutMidWords();

    protected override void OnAnswerSeen(int challenge) => FadeOutMidWords();

    private void UpdateMidWords(MidWords words) => (firstWord.Picture().Sprite, secondWord.Picture().Sprite) = words;
}

public sealed record MidWords(Sprite firstWord, Sprite secondWord);
