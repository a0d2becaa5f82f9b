namespace Tembra.Games.Guided.Game093;

/// <summary>One option at a time is sorted onto two cards, where it shrinks into a place of its own.</summary>
public sealed class GP_Game_093_ChallengeController : GuidedDragController
{
    public const float PlacedSize = 0.56f;
    private const int ChallengeWithHint = 2;
    private const float Dimmed = 0.5f;
    private const double OptionFadeTime = 0.2;

    public required SpriteRenderer[] leftCard;
    public required SpriteRenderer[] rightCard;
    public required SceneObject leftHighlight;
    public required ObjPulse leftPulse;

    /// <summary>By challenge: the answer in its place.</summary>
    public required SceneObject[] target;

    public override PlayRules PlayRules { get; } =
        PlayRules.GuidedDrag with
        {
            DemoOption = 0,
            Mouths = Mouths.SecondAfterIntro,
        };
    private SceneObject Place => target[ChallengeId - 1];

    /// <param name="no">
    /// 0 shows off the left card, 1 the right one and 2 both; 3 readies the sparkle at the answer's place.
    /// </param>
    public void FadeOutIntroCard(int no)
    {
        if (no < 3)
            FadeCards(left: no == 1 ? Dimmed : 1, right: no == 0 ? Dimmed : 1);
        else if (target.ElementAtOrDefault(ChallengeId - 1) is { } place)
            sparkle?.Owner.Position = place.Position;
    }

    public void FadeInInteractionOpt() => Fade(OptionObject(0), 1, OptionFadeTime);

    public void ChangeMouth() => SwitchToFirstMouthResolver();

    protected override void OpenChallenge(int challenge)
    {
        base.OpenChallenge(challenge);
        if (challenge != ChallengeWithHint)
            return;
        leftHighlight.Active = true;
        leftPulse.StartPulsing();
    }

    protected override void CarryToTarget(Answer answer) => TransformCorrectAnswer(answer);

    protected override void FillTarget(Answer answer)
    {
        ShowPlace();
        SparkleAt(Place.Position);
    }

    protected override void OnLost(int challenge) => EndHint();

    /// <summary>The option goes to its right place by itself.</summary>
    protected override async Task ShowAnswer()
    {
        var option = OptionObject(0);
        _ = option.ScaleTo(PlacedSize, FadeSpeed);
        await option.MoveTo(Place.Position, FadeSpeed);
        (Place.Active, option.Active) = (true, false);
    }

    private void TransformCorrectAnswer(Answer answer) => GlideAndLand(answer, Place.Position, new Vector2(PlacedSize));

    private void ShowPlace()
    {
        Place.Active = true;
        EndHint();
    }

    private void EndHint()
    {
        leftHighlight.Active = false;
        leftPulse.StopPulsing();
    }

    private void FadeCards(float left, float right)
    {
        FadeEach(leftCard, left);
        FadeEach(rightCard, right);
    }
}
