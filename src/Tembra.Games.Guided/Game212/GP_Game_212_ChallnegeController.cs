namespace Tembra.Games.Guided.Game212;

/// <summary>
/// The child puts the pink shapes on a pile, and hands that in with the green button. Too early is the only mistake.
/// </summary>
public sealed class GP_Game_212_ChallnegeController : GuidedController
{
    /// <summary>The option whose fading sprites are all the shapes of its challenge.</summary>
    public const int GroupOption = 2;

    /// <summary>
    /// The numbers of <see cref="ChangeColor"/> up to this one give triangles, and the next two circles.
    /// </summary>
    public const int Triangles = 3;

    public const int Circles = 2;

    private const double ButtonFadeTime = 0.5;

    // A shape that is let go between these heights is still in its row.
    private const float RowTop = 3;
    private const float RowBottom = 0;

    public required AudioClip pickUpAudio;
    public required AudioClip placeAudio;
    public required SceneObject greenButton;
    public required Sprite pinkTriangle;
    public required Sprite pinkCircle;

    private readonly List<SceneObject> interactedObj = [];

    public override PlayRules PlayRules { get; } =
        PlayRules.Guided with
        {
            JudgesEveryRelease = true,
            Cheer = Cheer.Sound,
        };

    protected override int DemoHeadStart => Rules.totalCorrectOptionsInEachChallenge;

    private SpriteRenderer[] Group => [.. Options[GroupOption].FadingSprites()];

    public bool HasTakenAll => interactedObj.Count >= Rules.totalCorrectOptionsInEachChallenge;

    public void FadeInButton() => Fade(greenButton, 1, ButtonFadeTime);

    public void ManageButton(bool show)
    {
        Fade(greenButton, show ? 1 : 0, ButtonFadeTime);
        greenButton.Require<Collider>().Enabled = show;
    }

    /// <param name="which">1 for picking up, 2 for putting down.</param>
    public void PlayPickUpAndDropAudio(int which) =>
        audioManagerInstance.PlayAudioClip(
            which switch
            {
                1 => pickUpAudio,
                2 => placeAudio,
                _ => null,
            }
        );

    public void ChangeColor(int shape)
    {
        if (shape is >= 1 and <= Triangles)
            Group[shape - 1].Sprite = pinkTriangle;
        else if (shape is > Triangles and <= Triangles + Circles)
            Group[shape - Triangles - 1].Sprite = pinkCircle;
    }

    public override void CheckForDDCorrectAnswer(SceneObject optionObj, SceneObject? collidingObj, int sequenceId)
    {
        var answer = DropAnswer(sequenceId, collidingObj);
        var hasLeftRow = answer.Target is not null || optionObj.Position.Y is > RowTop or < RowBottom;
        if (hasLeftRow && answer.Option.IsCorrect)
        {
            StartRoutine(() => TransformCorrectAns(answer));
            return;
        }
        if (hasLeftRow)
            PlayWrongSound(answer);
        SendHome(optionObj, reopenInput: true);
    }

    protected override void OnChallengeStarting(int challenge) => interactedObj.Clear();

    protected override void OnChallengeEnding(int challenge) => ManageButton(show: false);

    protected override void OpenChallenge(int challenge)
    {
        base.OpenChallenge(challenge);
        greenButton.Require<Collider>().Enabled = !IsDemonstrating;
    }

    protected override bool IsCorrectTap(int index) => IsDemonstrating || HasTakenAll;

    protected override void OnCorrect(Answer answer) => sparkle?.Play();

    protected override double FeedbackTime(Answer answer) =>
        answer.IsCorrect ? base.FeedbackTime(answer) : answer.Option.targetObjData[0].targetObjIntTime;

    private async Task TransformCorrectAns(Answer answer)
    {
        var shape = answer.Object;
        shape.Require<Collider>().Enabled = false;
        await shape.MoveTo(Options[0].targetObjData[0].targetObject!.Position, FadeSpeed);
        effectManagerInstance.PutDown(shape);
        shape.Active = answer.Data.shouldStayVisible = false;
        uniChallengeViewInstance.MaintainVisibilityOfOptionsAfterAnswerCheck(answer.Index, shouldStayVisible: false);
        answer.Option.targetObjData[0].spriteObject!.Active = true;
        audioManagerInstance.PlayAudioClip(placeAudio);
        interactedObj.Add(shape);
        correctAnsGivenForCurrentChallenge++;
        AcceptOptionInput();
    }
}

/// <summary>A shape of the row.</summary>
public sealed class GP_Game_212_InteractionManager : GameOption<GP_Game_212_ChallnegeController>
{
    protected override void PickUp()
    {
        audioManagerInstance.PlayAudioClip(Game.pickUpAudio);
        base.PickUp();
    }
}

/// <summary>
/// Hands in option 0. Like any option it waits for its turn, so not while a shape is still on its way.
/// </summary>
public sealed class GreenButtonInteractionManager : InteractionManager
{
    protected override bool IsDraggable => false;
}
