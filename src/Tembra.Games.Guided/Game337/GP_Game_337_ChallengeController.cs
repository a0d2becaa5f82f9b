/*
 * Offers signals that fade in two groups of circles and colour them pink in step with a spoken
 * count. The first group changes all at once, the second by one circle per signal, with circleNo
 * as the place reached. Once a mistake has been explained, colours and place are reset together,
 * so that a new count starts from blue circles.
 */
namespace Tembra.Games.Guided.Game337;

/// <summary>Challenge 3 adds five circles and three more, which signals colour as they are counted.</summary>
public sealed class GP_Game_337_ChallengeController : GuidedController
{
    /// <summary>
    /// Counted from 1, so the matching round has index 2.
    /// </summary>
    public const int CircleChallenge = 3;
    private const double FadeInTime = 0.3;

    public required SceneObject[] opp3First5Circle;
    public required SceneObject[] Opp3Last3Circle;
    public required Sprite pinkCircle;
    public required Sprite blueCircle;
    private int circleNo;
    public override PlayRules PlayRules { get; } =
        PlayRules.Guided with
        {
            Cheer = Cheer.Plain | Cheer.Grow,
            WrongWiggle = WiggleMoment.AfterScore,
            WigglesBelow = 3,
        };

    public void Opp3First5CircleFadeIn() => Array.ForEach(opp3First5Circle, circle => Fade(circle, 1, FadeInTime));

    public void Opp3Last3CircleFadeIn() => Array.ForEach(Opp3Last3Circle, circle => Fade(circle, 1, FadeInTime));

    public void ChangeSprite() => Array.ForEach(opp3First5Circle, circle => circle.Picture().Sprite = pinkCircle);

    /// <summary>
    /// The first three signals colour circles 0, 1 and 2. A fourth finds no circle and colours
    /// nothing, though circleNo still goes up.
    /// </summary>
    public void ChangeLast3Sprite() => Opp3Last3Circle.ElementAtOrDefault(circleNo++)?.Picture().Sprite = pinkCircle;

    protected override void OnMistakeExplained(int challenge)
    {
        circleNo = 0;
        foreach (var circle in opp3First5Circle.Concat(Opp3Last3Circle))
            circle.Picture().Sprite = blueCircle;
    }
}
