namespace Tembra.Games.Drawing.Painting.Counting;

/// <summary>
/// A drawing game in which each opportunity has things of its own to count, and the oval to draw in pulses. Things with
/// an <see cref="ObjectInteractionHandler"/> answer a tap with a wiggle and a sound, for as long as they are there.
/// </summary>
public abstract class CountingController : DrawingChallengeController
{
    /// <summary>Seconds until a group that comes into view can be tapped.</summary>
    private const double ChangeTime = 0.7;

    private const double WiggleTime = 0.5;
    private const int WiggleCycles = 2;
    private const double RestTime = 0.6;

    /// <summary>The objects of each opportunity, in order. Only the first are seen at the start.</summary>
    public required SpriteRenderer[][] OpportunityCountableObjects;

    /// <summary>The bright line around the drawing area, in a game that has an oval.</summary>
    public SpriteRenderer? ovalDrawingCanvs;

    public AudioClip waterObjectClickClip = Sounds.Splash;
    public AudioClip birdClickClip = Sounds.Chirp;
    public AudioClip KiteClickClip = Sounds.Whoosh;

    private PulsingRim? rim;

    public override DrawingRules DrawingRules { get; } = DrawingRules.InArea with { LineScale = 0.275f };

    protected override void OnChallengeStarting(int challenge) => Welcome(challenge);

    protected override void OnFeedbackOver(int challenge)
    {
        // An opportunity that stays open keeps what there is to count.
        if (!challengeCompleted)
            return;
        foreach (var thing in OpportunityCountableObjects[Index])
            MakeTappable(thing, false);
        if (challenge == OpportunityCountableObjects.Length)
            OnLastObjectsLeaving();
    }

    /// <summary>Starts the oval's pulse, or ends it.</summary>
    public void OvalCanvasPulse()
    {
        if (ovalDrawingCanvs is { } oval)
            (rim ??= new PulsingRim(this, oval)).Toggle();
    }

    public void OnOppor1Click(SceneObject boat) => Answer(boat, waterObjectClickClip);

    public void OnOppor2Click(SceneObject bird) => Answer(bird, birdClickClip);

    public void OnOppor3Click(SceneObject fish) => Answer(fish, waterObjectClickClip);

    public void OnOppor4Click(SceneObject stick) => Answer(stick, waterObjectClickClip);

    public void OnOppor5Click(SceneObject kite) => Answer(kite, KiteClickClip);

    protected override void DrawingStarted()
    {
        var isFirst = !_isDrawingStarted;
        base.DrawingStarted();
        if (isFirst && !challengeCompleted)
            OvalCanvasPulse();
    }

    /// <summary>Nothing more is to be counted, and the gallery comes.</summary>
    protected virtual void OnLastObjectsLeaving()
    {
        Array.ForEach(OpportunityCountableObjects[^1], thing => Fade(thing, 0, SlowFadeTime));
        FadeGreenButton(0, ChangeTime);
    }

    protected override void OnStart()
    {
        base.OnStart();
        foreach (var thing in OpportunityCountableObjects.SelectMany(things => things))
            MakeTappable(thing, false);
        Welcome(1);
    }

    private static void MakeTappable(SpriteRenderer thing, bool isTappable)
    {
        if (thing.Get<ObjectInteractionHandler>() is { } input)
            input.Enabled = thing.Owner.Require<Collider>().Enabled = isTappable;
    }

    private void Welcome(int challenge) =>
        After(
            ChangeTime,
            () => Array.ForEach(OpportunityCountableObjects[challenge - 1], thing => MakeTappable(thing, true))
        );

    private void Answer(SceneObject thing, AudioClip sound)
    {
        Wiggles.Shake(thing, WiggleTime, WiggleCycles);
        audioManagerInstance.PlayAudioClip(sound);
        WaitForSomeTime(thing);
    }

    /// <summary>A thing that fades during its rest stays out of reach.</summary>
    private void WaitForSomeTime(SceneObject thing)
    {
        var collider = thing.Require<Collider>();
        collider.Enabled = false;
        After(RestTime, () => collider.Enabled = thing.Require<ObjectInteractionHandler>().Enabled);
    }
}
