/*
 * Sets out the zebras of each opportunity and counts those that are led to the open goal. The
 * scene calls IsPondOpportunity and then ZebraSetupForOpportunity; Game_EE013_ZebraDragDrop reads
 * the two flags and calls the drop method that fits. Both drop methods pass through Drop, which
 * ends the dragging once enough have come. ResetZebraCount closes both goals.
 */
using Tembra.Games.Sets.Zebras;

namespace Tembra.Games.Assessment.Game1013;

/// <summary>The child leads zebras into the pond or the barn. A zebra in the pond has a splash.</summary>
public sealed class Game_EE013_OverrideZebraManager : ZebraManager
{
    public const int Opportunities = 6;

    private const double SplashTime = 0.5;
    private const float ShrinkRate = 6;
    private const float SmallestSeen = 0.1f;

    /// <summary>Stands in for a zebra as it goes through the barn door.</summary>
    public required SpriteRenderer shrinkingZebra;

    public bool pondOpportunity;
    public bool barnOpportunity;

    private Routine? shrinking;

    public void IsPondOpportunity(bool isPond) => (pondOpportunity, barnOpportunity) = (isPond, !isPond);

    public void ZebraSetupForOpportunity()
    {
        // With a starting count of 2, places 0 and 1 are shown afresh, and those from 2 on leave
        // with a splash.
        foreach (var (place, zebra) in zebraInWater.Index())
            if (place < startingZebraCount[opportunityCount])
            {
                // Brings back the alpha that RemoveZebraFromPond set to 0.
                PictureOf(zebra).Color = Color.White;
                Restart(zebra);
            }
            else
                StartRoutine(() => RemoveZebraFromPond(zebra));
        audioManagerInstance.PlayAudioClip(waterSplashClip);
        foreach (var zebra in zebraStanding)
            zebra.Active = false;
        ShowStandingZebras();
    }

    public void DropZebraIntoPOND() => Drop(() => FillPond());

    public void DropZebraIntoBARN() =>
        Drop(() =>
        {
            // Two drops in quick succession share one picture, so the earlier routine must stop
            // before another writes to it.
            shrinking?.Stop();
            shrinking = StartRoutine(ShrinkAndFade);
        });

    public override void ResetZebraCount()
    {
        base.ResetZebraCount();
        pondOpportunity = barnOpportunity = false;
        if (opportunityCount >= Opportunities)
            FadePond();
    }

    public override void PlayMessagePrompt()
    {
        if (!canDragZebra)
        {
            base.PlayMessagePrompt();
            return;
        }
        PromptDragging();
    }

    protected override void OnAnswer(Answer answer) => ShowMark(answer.Option);

    private void Drop(Action show)
    {
        if (!canDragZebra)
            return;
        // Must come before HasEnoughZebras is asked, or the last zebra would not be counted.
        CountDrop();
        show();
        if (HasEnoughZebras)
            FinishDragging();
    }

    private static SpriteRenderer PictureOf(SceneObject zebra) =>
        zebra.GetInChildren<SpriteRenderer>(includeInactive: true)!;

    private static void Restart(SceneObject thing)
    {
        thing.Active = false;
        thing.Active = true;
    }

    private static async Task RemoveZebraFromPond(SceneObject zebra)
    {
        // Hides the picture but keeps the object active, since the splash is its child and would
        // vanish with it.
        PictureOf(zebra).Alpha = 0;
        Restart(zebra.GetInChildren<ParticleEmitter>()!.Owner);
        await Wait.Seconds(SplashTime);
        zebra.Active = false;
    }

    private async Task ShrinkAndFade()
    {
        // At 60 frames a second each step keeps 0.9 of the size, so about 22 frames pass before it
        // drops below 0.1. The limit of 1 keeps a long frame from turning the size negative.
        for (var left = 1f; left > SmallestSeen; left *= 1 - Math.Min(1, Clock.Delta * ShrinkRate))
        {
            (shrinkingZebra.Owner.Scale, shrinkingZebra.Alpha) = (new Vector2(left), left);
            await Wait.NextFrame;
        }
        (shrinkingZebra.Owner.Scale, shrinkingZebra.Alpha) = (Vector2.Zero, 0);
    }
}
