namespace Tembra.Games.Kit.Moves;

/// <summary>
/// Lets a child go along the answers with a finger, as she reads them, says them or counts on them: groups thing by thing,
/// and what stands in order one after the other. Only where the finger rests has she chosen.
/// </summary>
public sealed class CountedAnswers(Stage stage) : Component
{
    /// <summary>Seconds from one touch to the next, as small children count.</summary>
    public const double Pause = 1.7;

    /// <summary>
    /// Seconds from the first thing that is counted to the next. By then she has seen that there are more. Who goes along the
    /// answers thinks about each.
    /// </summary>
    private const double FirstPause = 2.2;

    /// <summary>The same for a child who has made a mistake or was asked again, and now thinks about each.</summary>
    public const double CarefulPause = 3.5;

    /// <summary>
    /// The same for a child who repeats the number that she was told, and thinks of the one next to it.
    /// </summary>
    private const double LongestPause = 5.5;

    /// <summary>Seconds in which a child who has counted one group goes on to the next.</summary>
    private const double Breath = 4;

    /// <summary>Seconds for which the host pauses before he goes on to speak.</summary>
    private const double BetweenWords = 1;

    /// <summary>Who touches the same place again counts nothing.</summary>
    private const float SamePlace = 0.2f;

    /// <summary>In units. Who draws farther within a picture moves what is in it.</summary>
    private const float OtherPlace = 0.7f;

    /// <summary>The same for the hands of a clock, which are short.</summary>
    private const float OtherHour = 0.4f;

    /// <summary>Seconds within which one and the same movement ends.</summary>
    private const double Once = 0.2;

    private const int ShortestLine = 3;

    /// <summary>Who says a pattern may say one thing twice. Who touches it on and on waits for an answer.</summary>
    private const int Twice = 2;

    /// <summary>Who touches one place more often does not count it out.</summary>
    private const int MostCounted = 10;

    /// <summary>Answers that were touched one after the other, and are only being looked at.</summary>
    private const int Several = 3;

    private readonly SeveralAnswers several = stage.Play.Add(new SeveralAnswers(stage));

    /// <summary>What a check-up's child has touched just as the host named it, since he began to ask again.</summary>
    private readonly HashSet<InteractionManager> echoed = [];

    private Answer? touched;

    /// <summary>The round in which a wrong answer was given, and explained.</summary>
    private StagedRound? corrected;
    private int counted;

    /// <summary>Things that were touched one after the other.</summary>
    private int row;

    /// <summary>She touched the last one while the host still asked, and so thinks about it only now.</summary>
    private bool isKept;

    /// <summary>She has drawn her finger along the thing, as if she measured it.</summary>
    private bool isStroke;

    /// <summary>It came down there and did not leave, as if she crossed the thing out.</summary>
    private bool isCrossed;

    /// <summary>The finger came down while the host still asked for the first time.</summary>
    private bool isEarly;

    /// <summary>Her finger has left the thing since it came down there. Who comes back has thought better of it.</summary>
    private bool hasLeft;

    private bool isPulled;
    private (InteractionManager? Answer, double Time) taken;

    /// <summary>Touches of one and the same place, as she claps a word.</summary>
    private int claps;
    private Vector2 place;
    private double touchedAt;

    /// <summary>When the host was last heard.</summary>
    private double heardAt = double.NegativeInfinity;

    /// <summary>When her finger came to rest.</summary>
    private double since;

    /// <summary>Another group has just been counted to its end, so a single thing after it is only the last one.</summary>
    private bool countsOn;

    /// <summary>The last touch before the game took answers. Who counts by then goes on from there.</summary>
    private (Vector2 Place, double Time)? early;

    /// <summary>When she last touched something else, as the engine before she counts the cars.</summary>
    private double elsewhereAt = double.NegativeInfinity;

    /// <summary>When a group was counted, if nothing else was touched since.</summary>
    private double? countedAt;

    private StagedRound? Round => stage.CurrentRound;

    /// <summary>It may be touched while the host still asks, or while the one before it is marked.</summary>
    private bool IsOneOfSeveral => stage.Rules.IsCheckUp && SeveralAnswers.AreWanted(Round);

    private bool HasBegunEarly =>
        early is { } touch
        && Clock.Time - touch.Time <= Pause
        && Vector2.Distance(Pointer.Position, touch.Place) > SamePlace;

    private bool IsCountingOn =>
        touched is { Things: > 1 } || (touched is null && (HasBegunEarly || Clock.Time - countedAt <= Breath));

    private double Patience =>
        touched switch
        {
            { Things: 1, IsRight: false } when counted == 1 && !isStroke && IsTold(touched.Thing) => LongestPause,
            { Things: > 0 } when counted == 1 && (Round == corrected || Round?.IsAskedAgain == true) => CarefulPause,
            // Who has begun to count elsewhere is as slow on.
            { Things: 1 } when Wanted > 0 && row == 1 && touchedAt - elsewhereAt <= CarefulPause => CarefulPause,
            // Who pulls one away, or crosses it out, may only put it aside before she takes another.
            not null when isStroke && (stage.Rules.IsCheckUp || isCrossed) => CarefulPause,
            // She has only counted out what is written there, perhaps.
            not null when claps > Twice && claps == NumberOn(touched.Thing) => CarefulPause,
            // A check-up takes the last one for her answer in the end, but not while she thinks.
            { Things: <= 1 } when stage.Rules.IsCheckUp && (row >= Math.Min(Several, Round!.Options.Count) || isKept) =>
                CarefulPause,
            { Things: 0 } => isStroke || row > 1 ? FirstPause : Pause,
            { Things: > 0 } when counted == 1 && (stage.Rules.IsCheckUp || !touched.IsRight) => FirstPause,
            _ => Pause,
        };

    /// <summary>Whether it is a number that the question starts from.</summary>
    private bool IsTold(SceneObject answer) =>
        !stage.Rules.IsCheckUp
        && Round?.Options.Find(option => option.Object == answer)?.Choice is { Amount: 0, Value: int number }
        && Round.Lesson.Quantities.Any(told => told.Count == number);

    /// <summary>He may be answered meanwhile. Where answers pass by, that is always so.</summary>
    private bool IsHostTelling =>
        !stage.Course.AwaitsAnswer
        && Round?.Turns.Exists(turn => turn.When?.Invoke() == true) == false
        && Clock.Time - heardAt < BetweenWords;

    /// <summary>
    /// Who is about to lift her finger from the next answer is not done. A check-up, which judges all alike, waits until the
    /// host has finished.
    /// </summary>
    private bool GoesOn =>
        (Pointer.IsDown && IsOnAnswer && !WaitsForAnswer) || (stage.Rules.IsCheckUp && IsHostTelling);

    /// <summary>She touches the same again and again, and more often than she could to count.</summary>
    private bool WaitsForAnswer => claps > MostClaps && touched?.Thing == UnderFinger;

    private int MostClaps => Math.Max(Math.Max(Wanted, Twice), NumberOn(touched?.Thing));

    private static SceneObject? UnderFinger => Pointer.LastTarget?.Get<Presenter>()?.Answer ?? Pointer.LastTarget;

    /// <summary>Who touches a wrong one while the host goes on speaking has only followed his words.</summary>
    private bool HasFollowedWords => touched is { IsRight: false } && !stage.Rules.IsCheckUp && IsHostTelling;

    private bool IsOnAnswer => UnderFinger is { } thing && stage.Course.Answers.Any(thing.IsWithin);

    /// <summary>Whoever has looked at several answers has yet to choose one.</summary>
    private bool HasLookedAround => row >= Several && !stage.Rules.IsCheckUp && touched is { Things: <= 1 };

    /// <summary>
    /// Who has gone along the answers of a check-up, and thinks beside a wrong one, may only have read them, and is asked
    /// again. So is she who has put one after the other aside.
    /// </summary>
    private bool HasReadAlong =>
        stage.Rules.IsCheckUp
        && row >= (isStroke ? Several - 1 : Several)
        && claps == 1
        && touched is { Things: <= 1, IsRight: false }
        && Round?.IsAskedAgain == false;

    /// <summary>Who goes on to count what the story shows has only begun on an answer.</summary>
    private bool HasGoneOn =>
        Pointer.WentDown && touched is { IsRight: false } && !stage.Rules.IsCheckUp && !IsOnAnswer;

    /// <summary>How many she finds by counting touches; 0 if that is not what is asked for.</summary>
    private int Wanted => Round?.Lesson is { IsCountedInOrder: true, Right: [{ Value: int number }, ..] } ? number : 0;

    /// <summary>The number that is written on an answer, if a child counts so far with one finger; else 0.</summary>
    private int NumberOn(SceneObject? answer) =>
        Round?.Options.Find(option => option.Object == answer)?.Choice.Value is int and <= MostCounted and var number
            ? number
            : 0;

    /// <summary>Whoever goes from one to the next of them has found them all.</summary>
    private bool FindsSeveral => Round?.Options.Count(option => option.IsRight) > 1;

    /// <summary>As many touches as the number that is asked for have found it, and chosen nothing yet.</summary>
    private bool HasCountedOut => Math.Max(row, claps) is > 1 and var all && all == Wanted;

    /// <summary>The child may still be counting.</summary>
    public bool IsUndecided => touched is not null || several.IsUndecided;

    public static void Allow(Stage stage)
    {
        var count = stage.Play.Add(new CountedAnswers(stage));
        foreach (
            var thing in stage.Rounds.SelectMany(round => round.Options).Select(option => option.Object).Distinct()
        )
            if (thing.Get<InteractionManager>() is { } answer)
                count.Watch(answer);
    }

    public void Watch(InteractionManager answer) => answer.IsMeant = IsMeant;

    /// <summary>A wrong answer that she has just struck out is none of hers.</summary>
    public void CrossOut()
    {
        if (isCrossed)
            Forget();
    }

    /// <summary>What she has touched was no answer.</summary>
    public void Forget() => touched = null;

    /// <summary>She has pulled it to somewhere, and may still change her mind as after a tap.</summary>
    public void Take(InteractionManager pulled)
    {
        // A ring that touches the answer has brought it once.
        if (Clock.Time - taken.Time < Once && taken.Answer == pulled)
            return;
        taken = (pulled, Clock.Time);
        isPulled = true;
        ((IKeyboardTarget)pulled).Tap();
        isPulled = false;
    }

    /// <summary>The child touches an answer in which there are so many things to count.</summary>
    public void Touch(SceneObject thing, int things, bool isRight, Action choose)
    {
        // A check-up may not tell by its haste what is right.
        row =
            touched?.Thing == thing ? row
            : touched is not null || Clock.Time - touchedAt <= FirstPause ? row + 1
            : 1;
        touchedAt = Clock.Time;
        isKept = !Pointer.WentUp;
        // Whoever goes on to the next has found the one before it.
        var found =
            FindsSeveral && !stage.Rules.IsCheckUp && touched is { IsRight: true } one && one.Thing != thing
                ? one
                : null;
        // The game takes one after the other.
        if (isRight && !stage.Rules.IsCheckUp && found is null && (touched is null || (things < 2 && FindsSeveral)))
        {
            touched = null;
            choose();
        }
        else
        {
            PointedAt.Answer();
            if (touched?.Thing != thing)
                (counted, claps, countsOn) = (1, 1, things > 0 && IsCountingOn);
            else if (Vector2.Distance(Pointer.Position, place) > SamePlace)
                counted++;
            else if (isRight && things < 2 && Wanted == 0 && !stage.Rules.IsCheckUp)
            {
                // Who touches it again means it.
                Decide(touched);
                return;
            }
            else
            {
                if (++claps <= MostClaps)
                    since = Clock.Time;
                return;
            }
            (touched, isStroke) = (new(thing, things, isRight, choose), Pointer.WentUp && !Pointer.IsTap);
            isCrossed = isStroke && !isPulled && !isRight && Pointer.LastTarget?.IsWithin(thing) == true;
            (place, since) = (Pointer.Position, Clock.Time);
            found?.Choose();
        }
    }

    protected override void OnUpdate()
    {
        if (AudioMixer.Current.Latest(clip => clip.Leads) is not null)
            heardAt = Clock.Time;
        // Not every game opens its answers in the same way.
        var isOpen = StaticGameValues.CanClickGameOptions || stage.Course.AwaitsAnswer;
        if (Pointer.WentDown)
        {
            (hasLeft, isEarly) = (false, !isOpen && Round?.IsAskedAgain == false);
            if (!IsOnAnswer)
                elsewhereAt = Clock.Time;
        }
        hasLeft |= Pointer.IsDown && Pointer.LastTarget?.Get<HitArea>()?.Contains(Pointer.Position) == false;
        var hasMoreToFind = FindsSeveral && !stage.Course.IsChallengeOver;
        if (Pointer.WentDown && !isOpen && stage.Course.Answers.Any(IsUnderFinger))
            (row, touchedAt) = (Clock.Time - touchedAt <= FirstPause ? row + 1 : 1, Clock.Time);
        if (HasGoneOn || !(isOpen || hasMoreToFind))
            touched = null;
        if (stage.Course.AwaitsAnswer || stage.Course.IsChallengeOver)
            echoed.Clear();
        else if (echoed.Count > 0)
            several.Wait();
        if (GoesOn || !isOpen)
            since = Clock.Time;
        if (touched is not { } answer || Clock.Time - since <= Patience)
            return;
        if (HasReadAlong)
        {
            touched = null;
            stage.Course.AskAgain();
        }
        else if (
            answer.IsRight || (counted == 1 && !countsOn && !HasCountedOut && !HasLookedAround && !HasFollowedWords)
        )
            Decide(answer);
        else
            (touched, countedAt) = (null, counted > 1 || countsOn ? Clock.Time : null);
    }

    private void Decide(Answer answer)
    {
        (touched, row) = (null, 0);
        if (!answer.IsRight)
        {
            corrected = Round;
            World.Find<LastOneLeft>()?.RuleOut(answer.Thing);
        }
        answer.Choose();
    }

    /// <summary>Whether a tap is an answer in any case. Else it may be one later.</summary>
    private bool IsMeant(InteractionManager tapped)
    {
        if (!StaticGameValues.CanClickGameOptions)
        {
            early = (Pointer.Position, Clock.Time);
            if (!IsOneOfSeveral)
                World.Find<EarlyAnswer>()?.Keep(tapped);
        }
        if (
            !(tapped.AwaitsTap || IsOneOfSeveral)
            || Pointer.TakenByKey is not null
            || Round is not { } round
            || round.Turns.Exists(turn =>
                turn is not { HandIn: null, IsToggle: false } || IsCarried(tapped.Owner, turn)
            )
            || round.Options.Find(option => option.Object == tapped.Owner) is not { } answer
        )
            return true;
        var isRight = round.Expects(answer);
        if (!isRight && World.Find<GameInactivityController>()?.IsAnswered == true)
            return false;
        if (round.HasJustNamed(answer) && (stage.Rules.IsCheckUp ? ReadsAlong(tapped, round) : !isRight))
        {
            PointedAt.Answer();
            return false;
        }
        var things = ThingsIn(answer, round);
        if (IsOneOfSeveral)
        {
            // A ring around its neighbour may begin and end on it.
            if (isRight || isPulled || !hasLeft)
                several.Touch(tapped);
            return false;
        }
        // Who strikes out what comes later has not chosen it.
        if (!isRight && round.Lesson.IsInOrder && !Pointer.IsTap && !isPulled && !stage.Rules.IsCheckUp)
            return false;
        if (things == 0 && (round.Lesson.IsInOrder || (stage.Rules.IsCheckUp && FindsSeveral)))
            return true;
        // What she has brought is surely meant.
        if (isPulled && isRight && !stage.Rules.IsCheckUp)
            touched = null;
        // A stroke over all the things of a group counts them, too.
        if (!isRight && !isPulled && (hasLeft || (things > 1 && !Pointer.IsTap)))
            return false;
        // Nobody is wrong who has not heard the question, though her hand may have come to rest there meanwhile.
        if (!isRight && isEarly && stage.Rules.IsCheckUp)
            return false;
        if (!isRight && !isPulled && (IsMovedWithin(answer) || IsPetted))
        {
            PointedAt.Answer();
            return false;
        }
        Touch(tapped.Owner, things, isRight, tapped.Tap);
        return false;
    }

    /// <summary>Who touches the crab below a wrong bubble may only like it.</summary>
    private bool IsPetted => !stage.Rules.IsCheckUp && Pointer.LastTarget?.Get<Presenter>() is not null;

    /// <summary>
    /// In a picture of the ball on the table, she carries it under the table, and so has only shown where it should be. Or she
    /// sets a clock.
    /// </summary>
    private static bool IsMovedWithin(StagedOption picture) =>
        Vector2.Distance(Pointer.Position, Pointer.PressedAt) is var way
        && ((picture.Choice.Value is Position && way > OtherPlace) || (picture.Choice.HasHands && way > OtherHour));

    /// <summary>
    /// Whoever knows the question, and touches no more things on their names than are asked for, has chosen these.
    /// </summary>
    private bool ReadsAlong(InteractionManager named, StagedRound round)
    {
        if (!several.IsAsked)
            several.Follow(named);
        if (!several.IsAsked || several.IsGiven(named))
            return true;
        echoed.Add(named);
        if (echoed.Count <= round.Lesson.Right.Count - several.Given)
            return false;
        touched = null;
        several.Forget();
        return true;
    }

    private static bool IsUnderFinger(SceneObject answer) =>
        answer.IsActive && answer.Get<HitArea>()?.Contains(Pointer.Position) == true;

    private static bool IsCarried(SceneObject thing, Turn turn) =>
        (turn.Right.Way is not null && turn.Right.Thing == thing)
        || (turn.Wrong is { Way: not null } wrong && wrong.Thing == thing);

    /// <summary>Along a row of all numbers a child counts to the one that she means.</summary>
    private static bool IsNumberLine(StagedRound round) =>
        round.Options.Count >= ShortestLine
        && round
            .Options.Zip(round.Options.Skip(1))
            .All(two =>
                two.First.Choice.Value is int and > 0 and var number
                && two.Second.Choice.Value is int next
                && next == number + 1
            );

    /// <summary>From there, a finger can count up or back to the right number.</summary>
    private static bool LeadsOn(StagedOption answer, StagedRound round) =>
        !round.Lesson.IsInOrder
        && answer.Choice.Value is int number
        && round.Right.Choice.Value is int wanted
        && Enumerable
            .Range(Math.Min(number, wanted), Math.Abs(wanted - number))
            .All(other => round.Options.Exists(option => other.Equals(option.Choice.Value)));

    /// <summary>How many there are to count in an answer; 0 if that is nothing to be counted.</summary>
    private int ThingsIn(StagedOption answer, StagedRound round) =>
        answer.Choice.Amount > 0 ? answer.Choice.Amount
        : round.Lesson.IsCountedInOrder || IsNumberLine(round) || (!stage.Rules.IsCheckUp && LeadsOn(answer, round)) ? 1
        // He may tell from which number to count on.
        : round == corrected && !round.Lesson.IsInOrder && answer.Choice.Value is int ? 1
        : 0;

    private sealed record Answer(SceneObject Thing, int Things, bool IsRight, Action Choose);
}
