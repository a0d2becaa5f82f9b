namespace Tembra.Games.Sets.Zebras;

/// <summary>What the zebra games share: so many zebras are led from the land, and then the round goes on.</summary>
public abstract class ZebraManager : ChallengeController
{
    protected const double QuickFade = 0.25;

    /// <summary>The running round, from 0, by which the game's own lists are read.</summary>
    public int opportunityCount;

    // By round.
    public required int[] zebraCount;
    public required int[] startingZebraCount;
    public required int[] startingZebraStanding;
    public required double[] beforeDragPropmtTimings;
    public required double[] afterDragContinueTimings;

    /// <summary>In the order in which the pond fills.</summary>
    public required IReadOnlyList<SceneObject> zebraInWater;

    public required IReadOnlyList<SceneObject> zebraStanding;
    public AudioClip waterSplashClip = Sounds.Splash;

    public int zebraDragged;
    public bool canDragZebra;

    /// <summary>This round's zebras have all been led away.</summary>
    public bool ZebrasDragged;

    protected bool HasEnoughZebras => zebraDragged == zebraCount[opportunityCount];

    protected override bool HasActivity => canDragZebra;

    public virtual void AllowZebraDrag() => canDragZebra = true;

    /// <summary>Closes the round.</summary>
    public virtual void ResetZebraCount()
    {
        (zebraDragged, canDragZebra, ZebrasDragged) = (0, false, false);
        opportunityCount++;
    }

    /// <summary>Brings this round's zebras onto the land.</summary>
    protected void ShowStandingZebras()
    {
        foreach (var zebra in zebraStanding.Take(startingZebraStanding[opportunityCount]))
            (zebra.Picture().Color, zebra.Require<Collider>().Enabled, zebra.Active) = (Color.White, true, true);
    }

    /// <summary>Shows the next zebra in the water, with the sound of its splash. Null when the pond is full.</summary>
    protected SceneObject? FillPond()
    {
        if (zebraInWater.FirstOrDefault(zebra => !zebra.Active) is not { } swimmer)
            return null;
        (swimmer.Figure().Picture().Color, swimmer.Active) = (Color.White, true);
        audioManagerInstance.PlayAudioClip(waterSplashClip);
        return swimmer;
    }

    /// <summary>Counts a zebra that has been led away.</summary>
    protected void CountDrop()
    {
        zebraDragged++;
        promptOnce = false;
    }

    protected void FinishDragging()
    {
        (canDragZebra, ZebrasDragged) = (false, true);
        this.ContinueAt(afterDragContinueTimings[opportunityCount]);
        ShowSideAvatar();
    }

    protected void PromptDragging() => this.PlayFrom(beforeDragPropmtTimings[opportunityCount]);

    protected void FadePond()
    {
        foreach (var zebra in zebraInWater)
            Fade(zebra.Figure(), 0, QuickFade);
    }
}
