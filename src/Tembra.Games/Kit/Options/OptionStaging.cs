/*
 * Turns each round's lesson into options to tap or drag. Options completes the style and layout
 * and then goes through the rounds: Deal orders the choices around the place that RightPlaces
 * gives, and Offer dresses them, has the slots serve them and adds the moves that answer the
 * round. Slots are made for the first round that needs them and then shared, unless the style
 * wants fresh ones. The methods that add sparkles or signals read the options already in the
 * rounds, so they have to be called after Options.
 */
namespace Tembra.Games.Kit.Options;

/// <summary>Deals each round's answers onto the stage.</summary>
public static class OptionStaging
{
    /// <summary>
    /// From round to round, so that the right answer changes its color even where it takes another place.
    /// </summary>
    internal const int HuesApart = 3;

    private const double PointingTime = 0.5;

    /// <summary>
    /// The least space between the boxes of two options, in units.
    /// </summary>
    private const float Gap = 0.35f;

    /// <summary>Makes the options of the rounds, with their feedback and the turns that answer them.</summary>
    public static void Options(this Stage stage, OptionStyle? style = null)
    {
        style ??= new();
        // Filled in before any slot is made, because OptionSlot calls Mark without checking for
        // null.
        style = style with { Mark = style.Mark ?? (stage.Rules.IsCheckUp ? Marks.Chosen : Marks.Around) };
        // The first round alone decides the height of the row for all rounds.
        var layout = style.Layout ?? Layout.Row(stage.Rounds[0].Lesson.Shown.Count > 0 ? -2 : -0.6f);
        var isDrag = style.DropOn.Count > 0;
        if (isDrag)
            stage.Rules.gameType = GameCategory.DragDrop;
        stage.HowToPlay ??= isDrag ? Patter.DragIt : Patter.TapIt;
        // One piece serves all rounds, at the height of the first place in the first round. Its
        // order of -8 keeps it behind the options' shadows.
        if (layout.Furniture is { } furniture)
            stage
                .Prop(furniture(stage.Scene.Setting), new Vector2(0, layout.Places(style.Count, 0)[0].Y), order: -8)
                .OnlyHolds(stage);
        if (layout.Clip is { } clip && style is { IsBare: false, On: null or { IsFlat: true }, OnHue: null })
            foreach (var place in layout.Places(style.Count, 0))
                stage.Prop(clip, place, order: 20);

        OptionSlot[]? shared = null;
        var rightPlaces = new RightPlaces(stage.Scene.Number, style.Count);
        foreach (var round in stage.Rounds)
        {
            if (style.In?.Invoke(round) == false)
            {
                // Shared slots would otherwise stay in view from an earlier round. The callback
                // reads the variable when the round opens, so it also hides slots made for a later
                // round; OptionSlot turns the holder on again when it is next served.
                round.Prepare(() => Array.ForEach(shared ?? [], slot => slot.Holder.Active = false));
                continue;
            }
            var slots = style.FreshEachRound
                ? MakeSlots(stage, style, round.Group)
                : shared ??= MakeSlots(stage, style, stage.Play);
            // Only the first round can have a demonstrated place, and the style's own RightAt goes
            // before it.
            var demonstrated = round.Number == 1 ? (stage.GameOrNull as GuidedController)?.PlayRules.DemoOption : null;
            var choices = Deal(
                round.Lesson,
                style.Count,
                rightPlaces.Next(style.RightAt?.Invoke(round.Number) ?? demonstrated)
            );
            // This replaces the deal, but Deal has run by then, so its check of the count and the
            // tally of right places still apply to such a round.
            if (style.InLessonOrder?.Invoke(round) == true)
                choices = [.. round.Lesson.Right.Concat(round.Lesson.Wrong).Take(style.Count)];
            Offer(stage, round, choices, slots, style, layout);
        }
    }

    /// <summary>A sparkle waiting at each place of the first round's options.</summary>
    public static ParticleEmitter[] SparklesAtOptions(this Stage stage) =>
        [
            .. stage
                .Rounds[0]
                .Options.Select(option =>
                    Fx.Sparkle.Create(new SceneObject("Sparkle place") { Position = option.Home })
                ),
        ];

    /// <summary>
    /// Ends every prompt by drawing the eye to each option in turn, with a signal that takes its place.
    /// </summary>
    public static void PointsAtOptionsWith(this Stage stage, Action<int> signal)
    {
        // The options are counted now, so a round without any gets no signals. Each signal keeps
        // its own place.
        foreach (var round in stage.Rounds)
        foreach (var place in Enumerable.Range(0, round.Options.Count))
            round.Prompt.After.Signal(() => signal(place), signal.Method.Name).Wait(PointingTime);
    }

    private static OptionSlot[] MakeSlots(Stage stage, OptionStyle style, SceneObject parent) =>
        [.. Enumerable.Range(0, style.Count).Select(place => new OptionSlot(place, style, stage, parent))];

    /// <summary>
    /// The first right answer goes to the given place, and any others to every second place after it.
    /// </summary>
    private static List<Choice> Deal(Round round, int count, int rightPlace)
    {
        // All right answers are used, and wrong ones fill up the rest. Too many right ones or too
        // few wrong ones make the round impossible.
        var wrongCount = count - round.Right.Count;
        if (wrongCount < 0 || wrongCount > round.Wrong.Count)
            throw new InvalidOperationException($"\"{round.Question}\" cannot be asked with {count} options.");

        // The first right answer goes in last, so that no later insertion can push it from its
        // place. For place 1 with wrong answers W, X and right ones A, B, B goes in at (1 + 0 + 1)
        // % 3 = 2, giving W, X, B, and then A at 1, giving W, A, X, B. The remainder wraps a place
        // beyond the end round to the front.
        var choices = round.Wrong.Take(wrongCount).ToList();
        foreach (var (index, right) in round.Right.Skip(1).Index())
            choices.Insert((rightPlace + 2 * index + 1) % (choices.Count + 1), right);
        choices.Insert(rightPlace, round.Right[0]);

        // Things to put in order would leave nothing to work out.
        if (count > 2 && choices.SequenceEqual(round.Right))
            choices.Reverse(1, count - 1);
        // Right answers A, B, C alone, with place 0, are dealt as A, B, C and leave here as A, C,
        // B: the first keeps its place.
        return choices;
    }

    private static void Offer(
        Stage stage,
        StagedRound round,
        List<Choice> choices,
        OptionSlot[] slots,
        OptionStyle style,
        Layout layout
    )
    {
        var places = layout.Places(style.Count, round.Index);
        // With three options and scene number 0, round 1 uses hues 3 to 5 and round 2 hues 6 to 8.
        // A pile takes the full size, as its places need not be kept apart.
        var looks = Dress(
            choices,
            style.IsToScale ? stage.Rounds.SelectMany(other => other.Lesson.Right.Concat(other.Lesson.Wrong)) : choices,
            style,
            layout.IsPile ? style.Size : Room(places, style.Size),
            HuesApart * round.Number + stage.Scene.Number
        );
        List<StagedOption> options = [];
        foreach (var (place, choice) in choices.Index())
        {
            var option = round.Offer(slots[place].Object, choice, round.Lesson.Right.Contains(choice));
            // Something that stands has its painted bottom raised to the place. Otherwise the
            // anchor says which height of the look lies there: 0.5 gives no lift, and 1 lowers a
            // look 2 units high by 1.
            var lift = layout.Stands
                ? -looks[place].Ground.PaintedBounds.Min.Y
                : looks[place].Whole.Size.Y * (0.5f - layout.Anchor);
            slots[place].Serve(round, option, looks[place], places[place] + Vector2.UnitY * lift);
            options.Add(option);
        }

        // One wrong option serves as the wrong move in all turns of the round; it is null if every
        // option is right.
        var wrong = options.Find(option => !option.IsRight);
        foreach (var (index, right) in options.Where(option => option.IsRight).Index())
        {
            if (style.DropOn.Count == 0)
            {
                round.Turns.Add(new Turn(Move.Tap(right.Object), wrong is null ? null : Move.Tap(wrong.Object)));
                continue;
            }
            // Right options are numbered in the order of their places and start again at the first
            // zone when the zones run out.
            var zone = style.DropOn[index % style.DropOn.Count];
            var placed = style.LeavesPicture ? Placed(stage, round, right, zone) : null;
            right.DropsOn(style.DropOn, zone, placed, round.Correction(Patter.TryAgain));
            round.Turns.Add(
                new Turn(Move.Drag(right.Object, zone), wrong is null ? null : Move.Drag(wrong.Object, zone))
            );
        }
        // In a check-up with a single zone, a wrong answer gets that zone as its own and may leave
        // its picture there, just as a right one does. Elsewhere it has no zone of its own.
        foreach (var option in options.Where(option => !option.IsRight && style.DropOn.Count > 0))
            if (stage.Rules.IsCheckUp && style.DropOn is [var only])
                option.DropsOn(
                    style.DropOn,
                    only,
                    style.LeavesPicture ? Placed(stage, round, option, only) : null,
                    option.Feedback
                );
            else
                option.DropsOn(style.DropOn, own: null, placed: null, option.Feedback);
    }

    /// <summary>The picture that shows an option once it has landed on its zone.</summary>
    private static SceneObject Placed(Stage stage, StagedRound round, StagedOption option, SceneObject zone)
    {
        // The picture may fill nine tenths of the zone, but gets no larger than the option was. It
        // needs the Look that Serve sets, so options are served first.
        var area = zone.Require<Collider>().Bounds;
        var room = Vector2.Min(area.Size * 0.9f, option.Look!.Whole.Size);
        return stage
            .Prop(option.Look.Whole.Fitted(room.X, room.Y), area.Center, parent: round.Group, order: 5)
            .Hidden();
    }

    /// <summary>The largest box of the wanted size that keeps options at these places apart.</summary>
    private static Vector2 Room(Vector2[] places, Vector2 size)
    {
        // Two boxes touch only if they are too close on both axes, so it is enough to shrink the
        // axis that loses the smaller share. Places 3 units apart in a row leave 2.65 by -0.35,
        // which turns a size of 3.4 by 2.8 into 2.65 by 2.8.
        foreach (var (index, place) in places.Index())
        foreach (var apart in places.Skip(index + 1).Select(other => Vector2.Abs(other - place) - new Vector2(Gap)))
            if (apart.X < size.X && apart.Y < size.Y)
                size = apart.X / size.X > apart.Y / size.Y ? size with { X = apart.X } : size with { Y = apart.Y };
        return size;
    }

    /// <param name="measures">The choices that decide how large a bare picture may be.</param>
    private static Mounted[] Dress(
        List<Choice> choices,
        IEnumerable<Choice> measures,
        OptionStyle style,
        Vector2 room,
        int firstHue
    )
    {
        Sprite[] pictures = [.. choices.Select(choice => choice.Picture)];
        // On goes before OnHue, and OnHue before a card. Mounting.All asks for each holder twice,
        // to measure and to mount, so a hue has to give the same kind of holder both times.
        var looks = style.IsBare
            ? [.. pictures.Select(picture => new Mounted(null, picture, picture))]
            : Mounting.All(pictures, place => style.On ?? (style.OnHue ?? CardFor(pictures))(Hue.At(firstHue + place)));
        var sizes = style.IsBare
            ? measures.Select(choice => choice.Picture.Size)
            : looks.Select(look => look.Whole.Size);
        // The tightest fit counts for all: in a room of 3 by 2, looks of 2 by 2 and 4 by 2 allow 1
        // and 0.75, so both are scaled by 0.75.
        var scale = sizes.Min(size => Math.Min(room.X / size.X, room.Y / size.Y));
        return [.. looks.Select(look => look.Scaled(scale))];
    }

    /// <summary>Square for a picture or a letter, wider for a word.</summary>
    private static Func<Hue, Holder> CardFor(Sprite[] pictures)
    {
        const float Side = 200;
        // The widest and the tallest picture may be different ones. A ratio of 3 is cut to 1.6 and
        // gives a card of 320 by 200; 1.23 gives 246, rounded to 240.
        var shape = Math.Clamp(
            pictures.Max(picture => picture.Size.X) / pictures.Max(picture => picture.Size.Y),
            1,
            1.6f
        );
        return hue => Cards.Blank(hue, MathF.Round(Side * shape / 20) * 20, Side);
    }

    /// <summary>Moves the right answer about, so that no place is a safe guess.</summary>
    private sealed class RightPlaces(int seed, int count)
    {
        private readonly Random dice = new(seed);
        private readonly List<int> used = [];

        /// <summary>
        /// A fixed place has to lie from 0 to count - 1, or Deal cannot insert there. It is tallied
        /// like the others, but rolls no dice.
        /// </summary>
        public int Next(int? fixedPlace)
        {
            // The dice add less than 1.5, so a place used once more than another can still win,
            // but one used twice more cannot.
            var leastUsed = Enumerable
                .Range(0, count)
                .OrderBy(place => used.Count(other => other == place) + 1.5 * dice.NextDouble());
            used.Add(fixedPlace ?? leastUsed.First());
            return used[^1];
        }
    }
}
