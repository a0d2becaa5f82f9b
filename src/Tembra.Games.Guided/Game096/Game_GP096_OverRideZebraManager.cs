/*
 * Runs a round in up to two phases, dragging and then counting, while a timeline plays the
 * prompts. ZebraSetupForOpportunity shows the round's zebras, AllowZebraDrag opens dragging, and
 * DropZebra takes each arrival until enough are in. In rounds with a count phase, AllowZebraCount
 * then opens tapping and SelectZebra numbers the swimmers, moving the timeline on after the last.
 * ResetZebraCount clears both phases and must run before the next round is set up. The flags
 * canDragZebra and canCountZebras decide whether a drop or tap counts at all.
 */
using Tembra.Games.Sets.Zebras;

namespace Tembra.Games.Guided.Game096;

/// <summary>
/// The child leads zebras into the pond while the host counts them, and in some rounds counts them all.
/// </summary>
public sealed class Game_GP096_OverRideZebraManager : ZebraManager
{
    private const int RoundsWithFullPond = 5;

    public required AudioSource characterAudio;
    public required SceneObject waterParticle;

    // Number n is at index n.
    public required AudioClip[] numberAudioClips;
    public required Sprite[] numberSprites;

    // By round.
    public required int[] countableZebra;
    public required double[] beforeCountPropmtTimings;
    public required double[] afterCountContinueTimings;

    public int zebraCounted;
    public bool canCountZebras;

    /// <summary>This round's zebras have all been counted.</summary>
    public bool ZebrasCounted;

    /// <summary>
    /// Holds the zebras whose colliders are off and whose badges show, so that DeselectZebras can
    /// undo just those.
    /// </summary>
    private readonly List<SceneObject> selectedZebras = [];

    public override PlayRules PlayRules => PlayRules.Forgiving;

    protected override bool HasActivity => canDragZebra || canCountZebras;

    /// <summary>
    /// The two phases exclude each other through ZebrasDragged, and once ZebrasCounted is set
    /// neither applies.
    /// </summary>
    private bool IsDragPhase => !ZebrasCounted && !ZebrasDragged;
    private bool IsCountPhase => !ZebrasCounted && ZebrasDragged && HasCountPhase(opportunityCount);

    /// <summary>
    /// Takes the index from zero, so the second and third rounds have counting.
    /// </summary>
    public static bool HasCountPhase(int opportunity) => opportunity is 1 or 2;

    public void ZebraSetupForOpportunity()
    {
        foreach (var (place, zebra) in zebraInWater.Index())
        {
            var isThere = place < startingZebraCount[opportunityCount];
            // Only ever switches on. A zebra that is not wanted stays active while it fades out,
            // and AllowZebraDrag switches it off later.
            zebra.Active |= isThere;
            Fade(zebra.Figure(), isThere ? 1 : 0, QuickFade);
        }
        ShowStandingZebras();
    }

    /// <summary>Also ends each prompt, so the zebras that are in the pond by then must stay.</summary>
    public override void AllowZebraDrag()
    {
        base.AllowZebraDrag();
        ZebrasCounted = false;
        // With 2 wading and 1 dragged, places 0 to 2 stay and everything from place 3 is switched
        // off.
        foreach (var zebra in zebraInWater.Skip(startingZebraCount[opportunityCount] + zebraDragged))
            zebra.Active = false;
    }

    public void AllowZebraCount() => (canCountZebras, ZebrasCounted) = (true, false);

    public override void ResetZebraCount()
    {
        base.ResetZebraCount();
        (zebraCounted, canCountZebras, ZebrasCounted) = (0, false, false);
        foreach (var zebra in zebraStanding)
        {
            Fade(zebra, 0, QuickFade);
            // A faded zebra is invisible but still there, so its collider goes off too.
            zebra.Require<Collider>().Enabled = false;
        }
        if (opportunityCount >= RoundsWithFullPond)
            FadePond();
    }

    public void DropZebra() =>
        Run(async () =>
        {
            if (!canDragZebra)
                return;
            CountDrop();
            var isLast = HasEnoughZebras;
            // Closed before the number is spoken, so a drop made during the speech cannot exceed
            // the total. isLast is fixed before the wait as well, or an earlier call could wake
            // up, find the total reached and finish a second time.
            if (isLast)
                canDragZebra = false;
            if (FillPond() is { } swimmer)
            {
                (waterParticle.Position, waterParticle.Active) = (swimmer.Position, false);
                // Switched off just before, so that it starts afresh for this swimmer even if the
                // previous splash left it on.
                waterParticle.Active = true;
                await SayNumber(zebraDragged);
            }
            if (isLast)
                FinishDragging();
        });

    public void SelectZebra(SceneObject zebra) =>
        Run(async () =>
        {
            if (!canCountZebras)
                return;
            // With 5 to count, the fifth tap makes isLast true, which closes tapping at once,
            // still before its number is spoken.
            var isLast = ++zebraCounted == countableZebra[opportunityCount];
            canCountZebras = !isLast;
            timeLineControllerInstance.Pause();
            zebra.Badge().Sprite = numberSprites[zebraCounted];
            Fade(zebra.Badge(), 1, QuickFade);
            // Keeps one zebra from being counted twice; DeselectZebras turns the collider on
            // again.
            zebra.Require<Collider>().Enabled = false;
            selectedZebras.Add(zebra);
            characterAudio.Stop();
            await SayNumber(zebraCounted);
            if (!isLast)
                return;
            ZebrasCounted = true;
            this.ContinueAt(afterCountContinueTimings[opportunityCount]);
            ShowSideAvatar();
            // Not awaited: the timeline has already moved on while the badges stay for their time.
            _ = After(Badges.ShowTime, DeselectZebras);
        });

    public override void PlayMessagePrompt()
    {
        if (!RepeatInstruction())
            base.PlayMessagePrompt();
    }

    /// <summary>False when the child has nothing left to do but answer.</summary>
    private bool RepeatInstruction()
    {
        if (IsDragPhase)
            PromptDragging();
        else if (IsCountPhase)
            this.PlayFrom(beforeCountPropmtTimings[opportunityCount]);
        return IsDragPhase || IsCountPhase;
    }

    private Task SayNumber(int number)
    {
        audioManagerInstance.PlayAudioClipForLipSync(numberAudioClips[number]);
        return WaitForSecondAsync(numberAudioClips[number].Length);
    }

    private void DeselectZebras()
    {
        foreach (var zebra in selectedZebras)
        {
            zebra.Require<Collider>().Enabled = true;
            Fade(zebra.Badge(), 0, QuickFade);
        }
        selectedZebras.Clear();
        // Back to zero, so that a repeated count begins at one.
        zebraCounted = 0;
    }
}
