/*
 * Plays the ending in two steps. TransformAllBadgeToEndPositions slides the badges into a row and
 * swaps each for its ribbon; then ribbons go to Wrenli, by hand through EndGameTransformation or
 * all together through MoveAllRibbonsAuto. Both ways end in TransFormEndGameBadge, which shrinks
 * the ribbon and swaps it for the pin.
 */
namespace Tembra.Games.Challenge.Game633;

/// <summary>
/// The ending: the badges turn into ribbons, and each ribbon that Wrenli is given becomes a pin that she wears.
/// </summary>
public sealed class RibbonCeremony : Component
{
    public const string Wrenli = "Wrenli_P_02";

    private const double BadgeInterval = 0.3;
    private const float PinScale = 0.32f;

    // By category. The places are local ones.
    public required SceneObject[] endSequenceBadge;
    public required SceneObject[] endSequenceSmallBadge;
    public required Vector2[] beforeEndGameBadgePosition;
    public required Vector2[] endGameBadgePosition;

    public required double endGameJump;
    public required ParticleEmitter sparkle;

    private int endGameAllObj;

    public void TransformAllBadgeToEndPositions(IEnumerable<SceneObject> badges) =>
        Run(async () =>
        {
            // Badges must come in category order, as their position picks the place and the
            // ribbon. They go one after another: a slide takes 0.25 seconds of the 0.3 second
            // interval, so each has arrived before it is swapped, and five take about 1.5 seconds.
            foreach (var (category, badge) in badges.Index())
            {
                badge.Active = true;
                badge.Parent!.Get<Animator>()?.Enabled = false;
                Game_633_ChallengeController.TrayObjSlideUp(badge, beforeEndGameBadgePosition[category]);
                await Delay(BadgeInterval);
                (badge.Active, endSequenceBadge[category].Active) = (false, true);
            }
        });

    public void EndGameTransformation(SceneObject collidingObj, SceneObject optionObj)
    {
        if (collidingObj.Name != Wrenli)
            return;
        Run(async () =>
        {
            await TransFormEndGameBadge(optionObj);
            sparkle.PlayAt(optionObj.Position);
        });
        // Counts ribbons given by hand; the last one jumps the timeline without waiting for its
        // shrinking to finish. MoveAllRibbonsAuto does not count, so it causes no jump.
        if (++endGameAllObj == endSequenceBadge.Length)
            World.Find<ChallengeController>()!.JumpToSpecificTime(endGameJump);
    }

    public void MoveAllRibbonsAuto() =>
        Run(async () =>
        {
            Array.ForEach(endSequenceBadge, TakeOutOfHand);
            foreach (var ribbon in endSequenceBadge)
                await TransFormEndGameBadge(ribbon);
        });

    /// <summary>At once, or a ribbon could be given twice while it shrinks.</summary>
    private static void TakeOutOfHand(SceneObject ribbon) =>
        ribbon.Require<Collider>().Enabled = ribbon.Require<InteractionManager>().shouldMove = false;

    private async Task TransFormEndGameBadge(SceneObject moveObj)
    {
        const double time = Game_633_ChallengeController.SlideTime;
        int category = Game_633_CateogaryType.Of(moveObj);
        TakeOutOfHand(moveObj);
        Game_633_ChallengeController.TrayObjSlideUp(moveObj, endGameBadgePosition[category]);
        // Not awaited, so that shrinking and sliding run side by side over the same time; the
        // delay then holds back the swap until both are due to end.
        _ = StartRoutine(() => VisualEffetManager.ScaleObject(moveObj, time, PinScale, PinScale));
        await Delay(time);
        (moveObj.Active, endSequenceSmallBadge[category].Active) = (false, true);
    }
}
