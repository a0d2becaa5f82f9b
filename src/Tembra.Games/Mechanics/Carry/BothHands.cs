namespace Tembra.Games.Mechanics;

/// <summary>
/// While one hand carries something, the other can take nothing. Yet a child who brings things with both hands, or with
/// several fingers, has brought them all, and each of the others follows as soon as the one before has been let go. And if
/// one hand lies on a thing and the other touches its place, or the other way round, it goes there. Of a wrong answer and the
/// right one, the right one comes first.
/// </summary>
internal sealed class BothHands(Stage stage, FetchedAnswers fetched) : Component
{
    /// <summary>In stage pixels. Who moves less has only touched a thing, or put it back.</summary>
    private const float Far = 72;

    /// <summary>In stage pixels. Two fingers that go side by side no further apart are of one hand.</summary>
    private const float Handbreadth = 110;

    /// <summary>In stage pixels, by how much their distance may change on the way.</summary>
    private const float Sway = 60;

    /// <summary>In stage pixels. What moves further has not just touched something.</summary>
    private const float Still = 16;

    /// <summary>In seconds. By then, what was let go has landed, unless the host speaks.</summary>
    private const double LandingTime = 0.7;

    /// <summary>By finger.</summary>
    private readonly Dictionary<long, Pull> pulls = [];

    /// <summary>What did not come along, in the order in which she let go of it.</summary>
    private readonly Queue<Pull> missed = [];

    /// <summary>It has been pressed, and is let go in the next frame.</summary>
    private Pull? pressed;

    /// <summary>What came along last.</summary>
    private Pull? carried;
    private double carriedAt;

    protected override void OnUpdate()
    {
        if (Pointer.IsCarrying)
            carriedAt = Clock.Time;
        if (pulls.Count + Pointer.Touches.Count > 0)
            Follow();

        var input = GameLoop.Current.Input;
        if (pressed is not null)
        {
            // On a tree, the next one has to grow first. Or a hand that had just taken hold of another thing sets out with that.
            if (Pointer.Finger != Touch.Mouse || (Pointer.Target is null && Clock.Time - carriedAt < LandingTime))
                missed.Enqueue(pressed);
            else
                carriedAt = Clock.Time;
            input.PointerMove(pressed.To);
            input.PointerUp(pressed.To);
            pressed = null;
        }
        else if (
            !Pointer.IsCarrying
            && !pulls.Values.Any(pull => pull.IsOnItsWay)
            && missed.TryPeek(out var next)
            && (CanBeTaken(next) || Clock.Time - carriedAt > LandingTime)
        )
        {
            missed.Dequeue();
            if (Pointer.ObjectAt(next.From) is not null)
                input.PointerDown((pressed = next).From);
        }
    }

    /// <summary>A pile gives the next one only when the last has landed.</summary>
    private static bool CanBeTaken(Pull pull) =>
        StaticGameValues.CanClickGameOptions
        && Pointer.ObjectAt(pull.From) is { } thing
        && thing.Get<IDraggable>() is not { CanBeDragged: false };

    private void Follow()
    {
        foreach (var touch in Pointer.Touches)
        {
            if (!pulls.TryGetValue(touch.Finger, out var pull))
                pulls[touch.Finger] = pull = new(touch.StagePosition, ThingUnder(touch))
                {
                    IsLater = pulls.Values.Any(other => other.IsFar),
                };
            pull.To = touch.StagePosition;
            if (!Pointer.IsCarrying)
                continue;
            if (touch.Finger == Pointer.Finger)
            {
                if (pull is { HasSetOutInVain: true, HasComeAlong: false } && carried?.Thing == pull.Thing)
                    pull.HandedOver = carried;
                (carried, pull.HasComeAlong) = (pull, true);
            }
            else if (!pull.IsStill && !pull.HasSetOutInVain)
            {
                pull.HasSetOutInVain = true;
                // What flies to its place by itself is in no hand.
                if (
                    Pointer.Target is { } wrong
                    && !stage.Rules.IsCheckUp
                    && IsDue(pull.Thing)
                    && !IsDue(wrong)
                    && Pointer.Touches.FirstOrDefault(other => other.Finger == Pointer.Finger) is { } other
                )
                    Change(other, touch, pull);
            }
        }
        foreach (var (finger, pull) in pulls)
            if (!Pointer.Touches.Any(touch => touch.Finger == finger))
            {
                pulls.Remove(finger);
                // Else it was a palm, and has been taken back.
                if (!Pointer.WentUp)
                    continue;
                if (pull.IsStill && !Pair(Camera.StageToWorld(pull.To)) && Pointer.IsCarrying)
                    Uncover(pull.Thing);
                if (pull.HandedOver is { } first && !first.IsBeside(pull) && IsFromPile(first) && IsFromPile(pull))
                    missed.Enqueue(pull);
                if (!pull.IsInVain || carried?.IsBeside(pull) == true)
                    continue;
                // Or it has gone home, and still has to go where she has meant it.
                if (carried?.IsExchangedFor(pull) == true)
                    _ = pull.Thing.IsAlive() && fetched.Add(pull.Thing, Camera.StageToWorld(pull.To));
                // What gives one after the other may still be in the first hand, or have to grow again.
                else if (pull.Thing.IsAlive())
                    missed.Enqueue(pull);
            }
    }

    /// <summary>What has been taken away is there again at once.</summary>
    private static bool IsFromPile(Pull pull) => Pointer.ObjectAt(pull.From) is { } thing && thing == pull.Thing;

    /// <summary>What the other hand carries past just then is not meant, but what lies under it.</summary>
    private SceneObject? ThingUnder(Touch touch)
    {
        var top = Pointer.ObjectAt(touch.StagePosition);
        if (top?.IsInHand != true || touch.Finger == Pointer.Finger)
            return top;
        var point = Camera.StageToWorld(touch.StagePosition);
        return stage
                .CurrentRound?.Options.Select(option => option.Object)
                .FirstOrDefault(thing =>
                    thing != top && thing.IsActive && thing.Get<HitArea>()?.Contains(point) == true
                )
            ?? top;
    }

    private bool IsDue(SceneObject? thing) =>
        stage.CurrentRound is { } round
        && round.Options.Find(option => thing?.IsWithin(option.Object) == true) is { } answer
        && PulledAnswer.IsDue(answer, round);

    /// <summary>The second hand carries now, and the first one in vain.</summary>
    private void Change(Touch other, Touch touch, Pull pull)
    {
        var input = GameLoop.Current.Input;
        (pulls[other.Finger].HasComeAlong, pulls[other.Finger].HasSetOutInVain) = (false, true);
        input.PointerTakenBack(other.Finger);
        input.PointerTakenBack(touch.Finger);
        input.PointerDown(pull.From, touch.Finger);
        input.PointerMove(touch.StagePosition, touch.Finger);
        input.PointerDown(other.StagePosition, other.Finger);
    }

    private bool Pair(Vector2 lifted)
    {
        var isPair = false;
        foreach (var touch in Pointer.Touches)
        {
            var held = Camera.StageToWorld(touch.StagePosition);
            isPair |= fetched.Add(held, lifted) || fetched.Add(lifted, held);
        }
        return isPair;
    }

    /// <summary>One hand holds a leaf away, and the other touches what was under it.</summary>
    private void Uncover(SceneObject? thing)
    {
        if (!stage.Rules.IsCheckUp && IsDue(thing) && thing?.Get<InteractionManager>() is { AwaitsTap: true })
            PulledAnswer.Take(thing);
    }

    /// <summary>The way of a finger, in stage pixels.</summary>
    private sealed class Pull(Vector2 from, SceneObject? thing)
    {
        public Vector2 From => from;
        public SceneObject? Thing => thing;
        public Vector2 To { get; set; }

        /// <summary>Another finger had gone ahead, which those of one hand do not do.</summary>
        public bool IsLater { get; init; }
        public bool HasComeAlong { get; set; }

        /// <summary>Another finger was still carrying something.</summary>
        public bool HasSetOutInVain { get; set; }

        /// <summary>
        /// The way on which the other hand brought what has come along. If both have set out from a pile, each has taken
        /// something, though they have met.
        /// </summary>
        public Pull? HandedOver { get; set; }

        /// <summary>What she has taken hold of while the host spoke comes along as soon as it can.</summary>
        public bool IsOnItsWay => Thing.IsAlive() && IsFar && !HasSetOutInVain;

        public bool IsFar => Vector2.Distance(From, To) > Far;
        public bool IsInVain => HasSetOutInVain && !HasComeAlong && IsFar;
        public bool IsStill => Vector2.Distance(From, To) < Still;

        public bool IsBeside(Pull other) =>
            !IsLater
            && !other.IsLater
            && Vector2.Distance(From, other.From) < Handbreadth
            && Vector2.Distance(To - From, other.To - other.From) < Sway
            && Thing == other.Thing;

        /// <summary>Where one thing has been put onto another, that has taken its place already.</summary>
        public bool IsExchangedFor(Pull other) =>
            Vector2.Distance(From, other.To) < Far && Vector2.Distance(To, other.From) < Far;
    }
}
