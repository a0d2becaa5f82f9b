namespace Tembra.Games.Challenge.Game149;

/// <summary>
/// A drag game whose challenges are started by a spinner. One picture shows each right drop on the target.
/// </summary>
public sealed class Game_149_ChallengeController : ChallengeController
{
    private const double SpinnerDelay = 6;

    public required SceneObject targetObj;
    public required SceneObject queObj;

    /// <summary>By challenge.</summary>
    public required Sprite[] questionSprites;

    /// <summary>The sound of any pick-up in the first challenges of guided practice.</summary>
    public AudioClip? opp4Andopp5AuidoSource;

    public override PlayRules PlayRules { get; } =
        PlayRules.Plain with
        {
            WrongAnswers = WrongAnswerRule.FailsUncounted,
        };

    protected override bool HasActivity => Spinner.detectInput;
    protected override double PromptDelay => HasActivity ? SpinnerDelay : base.PromptDelay;
    protected override double PromptTime => HasActivity ? Spinner.Instruction : base.PromptTime;

    private IntroSpinnerHandler Spinner => field ??= World.Find<IntroSpinnerHandler>()!;

    public override void CorrectAnsReactionAfterDrag(SceneObject optionObj, int objID)
    {
        base.CorrectAnsReactionAfterDrag(optionObj, objID);
        (targetObj.Picture().Sprite, targetObj.Active) = (optionObj.Picture().Sprite, true);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        GameController.OnChallengeStart -= StartChallenge;
    }

    protected override void OnChallengeStarting(int challenge) =>
        queObj.Picture().Sprite = questionSprites[challenge - 1];

    protected override void OnChallengeEnding(int challenge) => targetObj.Active = false;
}
