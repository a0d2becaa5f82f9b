namespace Tembra.Games.Kit.Moves;

/// <summary>
/// Makes the moves that a stuck child has missed. What it taps throbs, and what it carries stays in place until the
/// answer has been seen.
/// </summary>
internal sealed class AnswerGuide(IReadOnlyList<StagedRound> rounds) : Component, IAnswerGuide
{
    /// <summary>A child has seen enough after these; the others follow at once.</summary>
    private const int MostShown = 3;
    private const double BetweenTaps = 0.6;
    private const double SettlingTime = 0.2;

    /// <summary>A thing that lies this near to where it would be taken is there already.</summary>
    private const float Near = 0.35f;
    private const float Seen = 0.3f;
    private const float Filled = 0.9f;

    /// <summary>What differs from its place by less was made for it, and covers it.</summary>
    private const float Play = 0.15f;

    private readonly List<SceneObject> placed = [];
    private readonly List<SceneObject> lifted = [];
    private AnswerInView inView = null!;
    private StagedRound? shown;

    protected override void OnCreate() => inView = Owner.Add(new AnswerInView());

    public bool NeedsOthers(int challenge) => rounds[challenge - 1].Lesson.Compares;

    public void Present(int challenge) => inView.Hold(rounds[challenge - 1]);

    public async Task ShowMissing(int challenge)
    {
        var round = shown = rounds[challenge - 1];
        var missing = MissingMoves(round);
        var carried = 0;
        foreach (var move in missing)
            if (move.Way is null)
            {
                _ = move.Thing.Play(Motions.Pulse);
                await Wait.Seconds(BetweenTaps);
            }
            else
            {
                var isSpent = missing.Last(other => other.Thing == move.Thing) == move;
                if (carried++ < MostShown)
                    await DemoHand.Carry(
                        move,
                        taken: () => Lift(move, isSpent),
                        letGo: likeness => Settle(likeness, move, missing, MarkOf(round, move))
                    );
                else
                    PutInPlace(move, isSpent, missing, MarkOf(round, move));
            }
        round.FillGaps();
    }

    public async Task HandIn(int challenge)
    {
        var round = rounds[challenge - 1];
        if (round.GreenButton is { } button)
            await button.PressItself();
        else if (round is { Game.WasAllThere: true, LastTap: { } press })
        {
            _ = press.Play(Motions.Pulse);
            await Wait.Seconds(BetweenTaps);
        }
    }

    public void Clear(double seconds)
    {
        inView.LetGo(seconds);

        // What the ending keeps, it keeps with the answer in its place, among the other things.
        if (shown is { Stays: true })
        {
            foreach (var part in placed.SelectMany(likeness => likeness.GetAllInChildren<SpriteRenderer>()))
                part.SortingLayer = SortingLayer.Default;
            return;
        }
        foreach (var likeness in placed)
            likeness.FadeTo(0, seconds).Then(likeness.Destroy);
        placed.Clear();

        // By then the options have faded themselves, unless they stay for the next round.
        foreach (var thing in lifted)
            thing.FadeTo(1, SettlingTime).After(seconds - SettlingTime);
        lifted.Clear();
    }

    /// <summary>In the order in which a child would make them. After the green button she only tries again.</summary>
    private static List<Move> MissingMoves(StagedRound round)
    {
        List<Move> missing = [];
        List<SpriteRenderer> counted = [];
        var button = round.GreenButton?.Thing;
        foreach (var turn in round.Turns.Where(IsOfTheAnswer).TakeWhile(turn => turn.Right.Thing != button))
            if (CanBeMade(round, turn.Right) && ToFreePlace(round, turn.Right) is var move && !IsThere(move, counted))
                missing.Add(move);
        return missing;
    }

    /// <summary>Of two things that may change places, the one that is found may lie where the other would go.</summary>
    private static Move ToFreePlace(StagedRound round, Move move)
    {
        var taken = round
            .Options.Where(option => option.Record.tappedOnce)
            .SelectMany(option => option.Record.targetObjData)
            .Where(place => place.spriteObject is { Active: true })
            .Select(place => place.targetObject)
            .ToHashSet();
        var free = round
            .Options.Find(option => option.Object == move.Thing)
            ?.Record.targetObjData.FirstOrDefault(place =>
                place.isCorrectTarget && !taken.Contains(place.targetObject)
            );
        return taken.Contains(move.Onto) && free is not null ? Move.Drag(move.Thing, free.targetObject!) : move;
    }

    /// <summary>An activity beside the question can only be done rightly, and at its own time.</summary>
    private static bool IsOfTheAnswer(Turn turn) =>
        (turn.When is null || turn.Wrong is not null) && turn.IsMade?.Invoke() != true && turn.Right.Brush is null;

    private static bool CanBeMade(StagedRound round, Move move)
    {
        if (!move.Thing.IsAlive() || !move.Thing.IsActive || move.Thing.WorldScale.X < Seen)
            return false;
        if (move.Way is not null && move.Thing.GetInChildren<SpriteRenderer>() is null)
            return false;
        if (round.Options.Find(option => option.Object == move.Thing)?.Record is not { } option)
            return true;
        var places = option.targetObjData.Where(target => target.isCorrectTarget).ToList();
        return !option.tappedOnce && (places.Count == 0 || places.Exists(place => !place.isOccupied));
    }

    /// <summary>
    /// Whether the thing, or a picture of it that no other move accounts for, lies at the end of the move.
    /// </summary>
    private static bool IsThere(Move move, List<SpriteRenderer> counted)
    {
        if (move.Way is null)
            return false;
        var end = move.Way()[^1];
        if (Vector2.Distance(move.Thing.Position, end) < Near)
            return true;
        var area = move.Onto?.Get<Collider>()?.Bounds ?? Bounds.Around(end, new(2 * Near));
        var looks = move.Thing.GetAllInChildren<SpriteRenderer>().Select(picture => picture.Sprite?.Name).ToHashSet();
        var twin = World
            .FindAll<SpriteRenderer>()
            .Find(picture =>
                picture.Enabled
                && looks.Contains(picture.Sprite?.Name)
                && area.Contains(picture.Owner.Position)
                && picture.Owner.WorldOpacity * picture.Alpha > Seen
                && !picture.Owner.IsWithin(move.Thing)
                && !counted.Contains(picture)
            );
        if (twin is not null)
            counted.Add(twin);
        return twin is not null;
    }

    /// <summary>
    /// The picture with which the game itself shows that the thing has arrived, if it looks the same.
    /// </summary>
    private static SceneObject? MarkOf(StagedRound round, Move move) =>
        round
            .Options.Find(option => option.Object == move.Thing)
            ?.Record.targetObjData.FirstOrDefault(target => target.isCorrectTarget && target.targetObject == move.Onto)
            ?.spriteObject
            is { } mark
        && mark.Get<SpriteRenderer>()?.Sprite?.Name == move.Thing.GetInChildren<SpriteRenderer>()?.Sprite?.Name
            ? mark
            : null;

    private void PutInPlace(Move move, bool isSpent, List<Move> missing, SceneObject? mark)
    {
        var likeness = DemoHand.LikenessOf(move.Thing);
        likeness.Position = move.Way!()[^1];
        Lift(move, isSpent);
        Settle(likeness, move, missing, mark);
    }

    /// <summary>What has been lifted is no longer where it was, unless there is more of it.</summary>
    private void Lift(Move move, bool isSpent)
    {
        if (!isSpent)
            return;
        lifted.Add(move.Thing);
        move.Thing.FadeTo(0, SettlingTime);
    }

    /// <summary>Things in one place lie side by side, and as large as there is room.</summary>
    private void Settle(SceneObject likeness, Move move, List<Move> missing, SceneObject? mark)
    {
        placed.Add(likeness);

        // Where the place moves or goes, so does what lies there.
        if (move.Onto is { } place && place.WorldOpacity > Seen)
            likeness.Reparent(place);
        likeness.FadeTo(1, SettlingTime);
        var area = AreaOf(likeness);
        if (mark is not null)
        {
            var shown = mark.Require<SpriteRenderer>().Bounds;
            Lay(shown.Center, shown.Size.X / area.Size.X);
            return;
        }
        if (move.Onto?.Get<Collider>()?.Bounds is not { } room)
            return;
        var together = missing.FindAll(other => other.Onto == move.Onto);
        var step = Math.Min(area.Width, room.Width * Filled / together.Count);
        var fit = Math.Min(room.Height / area.Height, room.Width / area.Width);
        var isSnug = together.Count == 1 && Math.Abs(1 - fit) < Play;
        Lay(
            room.Center + Vector2.UnitX * (together.IndexOf(move) - (together.Count - 1) / 2f) * step,
            isSnug ? Math.Max(1, fit) : Math.Min(1, fit * Filled)
        );

        void Lay(Vector2 middle, float scale)
        {
            likeness.MoveTo(middle - scale * (area.Center - likeness.Position), SettlingTime);
            likeness.ScaleTo(scale * likeness.Scale, SettlingTime);
        }
    }

    private static Bounds AreaOf(SceneObject likeness) =>
        likeness
            .GetAllInChildren<SpriteRenderer>()
            .Select(picture => picture.Bounds)
            .Aggregate((one, two) => one.Union(two));
}
