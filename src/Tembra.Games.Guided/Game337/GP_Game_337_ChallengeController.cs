namespace Tembra.Games.Guided.Game337;

/// <summary>Challenge 3 adds five circles and three more, which signals colour as they are counted.</summary>
public sealed class GP_Game_337_ChallengeController : GuidedController
{
    public const int CircleChallenge = 3;
    private const double FadeInTime = 0.3;
    private const double FadeOutTime = 0.5;

    public required SceneObject[] opp3First5Circle;
    public required SceneObject[] Opp3Last3Circle;
    public required Sprite pinkCircle;
    public required Sprite blueCircle;
    private int circleNo;
    public override PlayRules PlayRules { get; } =
        PlayRules.Guided with
        {
            Cheer = Cheer.Plain | Cheer.Grow,
            Reset = Reset.BlankFadingSprites | Reset.Show,
            WrongWiggle = WiggleMoment.AfterScore,
            WigglesBelow = 3,
        };

    private SceneObject[] AllCircles => [.. opp3First5Circle, .. Opp3Last3Circle];

    public void Opp3First5CircleFadeIn() => Array.ForEach(opp3First5Circle, circle => Fade(circle, 1, FadeInTime));

    public void Opp3Last3CircleFadeIn() => Array.ForEach(Opp3Last3Circle, circle => Fade(circle, 1, FadeInTime));

    public void Opp3AllCircleFadeOut() => Array.ForEach(AllCircles, circle => Fade(circle, 0, FadeOutTime));

    public void ChangeSprite() => Array.ForEach(opp3First5Circle, circle => circle.Picture().Sprite = pinkCircle);

    public void ChangeLast3Sprite() => Opp3Last3Circle.ElementAtOrDefault(circleNo++)?.Picture().Sprite = pinkCircle;

    protected override void OnMistakeExplained(int challenge)
    {
        circleNo = 0;
        Array.ForEach(AllCircles, circle => circle.Picture().Sprite = blueCircle);
    }

    protected override void OnAnswerSeen(int challenge) => Opp3AllCircleFadeOut();

    protected override void OnChallengeEnding(int challenge) => Opp3AllCircleFadeOut();
}
