/*
 * Opens each opportunity's objects to taps while they are shown, and shuts them as they fade. A
 * tap reaches ObjectInteractionHandler, which picks a click method of the controller by the
 * object's name, and that method wiggles the object, plays a sound and rests it. The handler's
 * Enabled says whether the object is in play, and the collider also closes for each rest, so a tap
 * needs both.
 */
namespace Tembra.Games.Drawing.Counting;

/// <summary>A game whose objects answer a tap with a wiggle and a sound, for as long as they are there.</summary>
public abstract class TappableObjectController : OpportunityObjectController
{
    private const double WiggleTime = 0.5;
    private const int WiggleCycles = 2;
    /// <summary>
    /// Longer than WiggleTime, so a wiggle of 0.5 seconds is over before the collider opens again
    /// at 0.6.
    /// </summary>
    private const double RestTime = 0.6;

    public AudioClip waterObjectClickClip = Sounds.Splash;
    public AudioClip birdClickClip = Sounds.Chirp;
    public AudioClip KiteClickClip = Sounds.Whoosh;

    public void OnOppor1Click(SceneObject boat) => Answer(boat, waterObjectClickClip);

    public void OnOppor2Click(SceneObject bird) => Answer(bird, birdClickClip);

    public void OnOppor3Click(SceneObject fish) => Answer(fish, waterObjectClickClip);

    public void OnOppor4Click(SceneObject stick) => Answer(stick, waterObjectClickClip);

    public void OnOppor5Click(SceneObject kite) => Answer(kite, KiteClickClip);

    protected override void FadeObject(SpriteRenderer thing, bool isComing)
    {
        base.FadeObject(thing, isComing);
        // A coming object opens only after ChangeTime, but a leaving one shuts at once, so it
        // takes no taps while it fades.
        if (isComing)
            WaitToFadeInAndEnable(thing);
        else
            MakeTappable(thing, false);
    }

    protected override void OnStart()
    {
        base.OnStart();
        // Every group starts shut, later ones included, and the first opens 0.7 seconds on. Each
        // object must carry both a handler and a collider.
        foreach (var thing in OpportunityCountableObjects.SelectMany(things => things))
            MakeTappable(thing, false);
        Array.ForEach(OpportunityCountableObjects[0], WaitToFadeInAndEnable);
    }

    private static void MakeTappable(SpriteRenderer thing, bool isTappable) =>
        thing.Owner.Require<ObjectInteractionHandler>().Enabled = thing.Owner.Require<Collider>().Enabled = isTappable;

    private void WaitToFadeInAndEnable(SpriteRenderer thing) => After(ChangeTime, () => MakeTappable(thing, true));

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

/// <summary>Tells the controller of a tap on its object, which it knows by its name.</summary>
public abstract class ObjectInteractionHandler : Tappable
{
    protected ObjectInteractionHandler() => Sound = null;

    public override bool IsOpen => Enabled && Owner.Require<Collider>().Enabled;

    /// <summary>
    /// The click itself happens while this text is built, so taking out the log call would leave
    /// taps unanswered.
    /// </summary>
    protected override void Act() => Log.Info($"{GetInteractedObjectID(Owner.Name, Owner)}");

    /// <returns>The opportunity that it belongs to, from 0; -1 for none.</returns>
    private static int GetInteractedObjectID(string name, SceneObject thing)
    {
        var game_490_cc = World.Find<TappableObjectController>()!;
        (string Word, Action<SceneObject> Click)[] kinds =
        [
            ("Boat", game_490_cc.OnOppor1Click),
            ("Bird", game_490_cc.OnOppor2Click),
            ("Fish", game_490_cc.OnOppor3Click),
            ("Stick", game_490_cc.OnOppor4Click),
            ("Kite", game_490_cc.OnOppor5Click),
        ];
        // The first word found in the name wins, and case counts: "Bird 2" gives 1 and calls
        // OnOppor2Click, while a name with none of the words gives -1 and no click.
        var id = Array.FindIndex(kinds, kind => name.Contains(kind.Word));
        if (id >= 0)
            kinds[id].Click(thing);
        return id;
    }
}
