namespace Tembra.Games.Guided.Game220;

/// <summary>Three challenges on a number line. The last shows its highlight only with the answer.</summary>
public sealed class GP_Game_220ChallengeController : GuidedController
{
    public const int UnaidedChallenge = 3;
    public const string WiggleTrigger = "Wiggle";

    // By challenge.
    public required ParticleEmitter[] sparkles;
    public required SceneObject[] Highlights;

    /// <summary>Each hides the number that its challenge asks for.</summary>
    public required SceneObject[] Blanks;

    /// <summary>By option.</summary>
    public required Animator[] WiggleObj;

    public override PlayRules PlayRules { get; } =
        PlayRules.Guided with
        {
            Mouths = Mouths.FirstAtEnd,
            RefreshesOptionsAfterCorrect = true,
            SkipFadeTime = 0.75,
        };

    private SceneObject Highlight => Highlights[ChallengeId - 1];

    public override void QuestionFinished()
    {
        Highlight.Active |= ChallengeId != UnaidedChallenge;
        base.QuestionFinished();
    }

    /// <summary>The avatar stays as it is.</summary>
    protected override void ScoreCorrectTap(Answer answer)
    {
        PlayCorrectSound(answer);
        sparkles[ChallengeId - 1].Play();
        Highlight.Active = true;
        RecordAnswer(answer);
        CountCorrectAnswer(answer);
    }

    protected override void OnWrong(Answer answer) => WiggleObj[answer.Index].SetTrigger(WiggleTrigger);

    protected override Task ShowAnswer()
    {
        var blank = Blanks[ChallengeId - 1];
        (Highlight.Active, Highlight.Position, blank.Active) = (true, blank.Position, false);
        return base.ShowAnswer();
    }
}
