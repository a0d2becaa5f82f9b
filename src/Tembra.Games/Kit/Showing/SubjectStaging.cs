using Tembra.Art.Furnishings;

namespace Tembra.Games.Kit.Showing;

/// <summary>
/// Shows what each question is about. A scene that says nothing gets <see cref="Subjects"/> in the upper half.
/// </summary>
public static class SubjectStaging
{
    /// <summary>Holds the pictures that serve every round.</summary>
    public const string SharedBoard = "Subjects";

    private const float Gap = 0.3f;
    private const float Margin = 0.3f;

    /// <summary>
    /// From this share of the widest on, all boards in a row are equally wide: an I beside an M, but no cat beside a
    /// train.
    /// </summary>
    private const float NearlyAsWide = 0.4f;

    /// <summary>A small picture blown up any further would tower over the answers.</summary>
    private const float MostMagnified = 2;

    /// <summary>In which a board comes to show the answer.</summary>
    private const double ChangeTime = 0.3;

    /// <summary>
    /// Each round's own pictures, in that round's group: the result is by round, then from left to right.
    /// </summary>
    public static SpriteRenderer[][] Subjects(this Stage stage, SubjectStyle? style = null)
    {
        style ??= new();
        if (style.OnLine)
            stage.Line(style.Area.Max.Y);
        return stage
            .Each(round =>
            {
                var pictures = Frame(stage, round.Lesson.Shown, style);
                var renderers = pictures.Select(picture => Hang(stage, picture, style, round.Group)).ToArray();
                if (pictures.Length > 0)
                    round.Prepare(() => Arrange(renderers, pictures, style));
                stage.Explains(round, renderers, style);
                return renderers;
            })
            .Placed(stage);
    }

    /// <summary>
    /// The same renderers throughout, for a controller that changes their pictures itself. Each lies in a holder
    /// object of its own, and comes with its picture for every round.
    /// </summary>
    public static (SpriteRenderer Renderer, Sprite[] ByRound)[] SharedSubjects(
        this Stage stage,
        SubjectStyle? style = null
    )
    {
        style ??= new();
        var byRound = stage.Each(round => Frame(stage, round.Lesson.Shown, style));
        if (byRound.Any(pictures => pictures.Length != byRound[0].Length))
            throw new InvalidOperationException(
                $"The rounds of {stage.Scene.Name} show different numbers of pictures."
            );

        if (style.OnLine)
            stage.Line(style.Area.Max.Y);
        var board = new SceneObject(SharedBoard, stage.Play).Hidden();
        var renderers = byRound[0].Select(picture => Hang(stage, picture, style, board)).ToArray();
        foreach (var round in stage.Rounds)
        {
            round.Shows(board);
            round.Prepare(() => Arrange(renderers, byRound[round.Index], style));
            stage.Explains(round, renderers, style);
        }
        return renderers
            .Select((renderer, place) => (renderer, byRound.Select(all => style.PictureOf(all[place])).ToArray()))
            .ToArray()
            .Placed(stage);
    }

    /// <summary>
    /// A hidden picture that covers one of the question's, such as its gap, once the answer is known.
    /// </summary>
    public static SceneObject AnswerOver(this Stage stage, SpriteRenderer subject, Sprite answer)
    {
        var size = subject.LocalBounds.Size;
        return stage
            .Prop(
                answer.Fitted(size.X, size.Y),
                subject.Owner.Position,
                parent: subject.Owner,
                order: subject.Order + 1
            )
            .Hidden();
    }

    /// <summary>Once the answer is known, a board that had a gap shows it filled.</summary>
    /// <param name="gapped">The board's picture in that round, if it serves several.</param>
    public static void FillsGap(
        this Stage stage,
        StagedRound round,
        SpriteRenderer subject,
        Sprite whole,
        Sprite? gapped = null
    )
    {
        var size = (gapped ?? subject.Sprite!).Size;
        var pixels = Vector2.Round(size * Screen.PixelsPerUnit);
        var filled = Mounting.Compose(
            stage.Furniture.Board((int)pixels.X, (int)pixels.Y),
            whole.Fitted(size.X - 1.4f * Margin, size.Y - 2 * Margin),
            1,
            Vector2.Zero
        );
        // Where it changes in another way, as by one frog more, the answer is not what came to it.
        var isFilledByAnswer = round.Lesson.GapAt is not null || whole.Name == round.Lesson.Right[0].Picture.Name;
        round.FillsGap(() => subject.Sprite = filled, at: isFilledByAnswer ? subject.Owner : null);
    }

    /// <summary>Once the answer is known, it takes the place of the gap in a row that serves every round.</summary>
    public static void FillsGaps(this Stage stage, (SpriteRenderer Renderer, Sprite[] ByRound)[] row, Holder holder)
    {
        foreach (var round in stage.Rounds)
        {
            var (gap, ofRound) = row[
                round.Lesson.Shown.ToList().FindIndex(picture => picture.Name == Choices.Gap.Name)
            ];
            // As large beside the others as it would have been from the start.
            var (size, answer) = (ofRound[round.Index].Size, round.Right.Choice.Picture);
            Sprite[] whole =
            [
                .. round.Lesson.Shown.Select(picture => picture.Name == Choices.Gap.Name ? answer : picture),
            ];
            var filled = Mounting.All(whole, _ => holder)[Array.IndexOf(whole, answer)].Whole.Fitted(size.X, size.Y);
            round.FillsGap(() => gap.Sprite = filled, at: gap.Owner);
        }
    }

    /// <summary>Once the answer is known, the last part of each round's pattern is as complete as the first.</summary>
    public static void FinishesPatterns(this Stage stage, SpriteRenderer[][] boards)
    {
        foreach (var round in stage.Rounds)
        {
            var parts = boards[round.Index];
            round.FillsGap(() => parts[^1].Sprite = parts[0].Sprite, at: parts[^1].Owner);
        }
    }

    /// <summary>For a scene that shows what its questions are about in a way of its own.</summary>
    public static void OwnSubjects(this Stage stage) => stage.HasPlacedSubjects = true;

    /// <summary>
    /// The things of a row, and the parts of a picture, are pointed out as they are named. The picture of a story shows
    /// all that has been told.
    /// </summary>
    private static void Explains(this Stage stage, StagedRound round, SpriteRenderer[] renderers, SubjectStyle style)
    {
        // A check-up tells nobody what was right.
        if (stage.Rules.IsCheckUp)
            return;
        if (renderers.Length > 2)
            round.Solved.Speech.PicksOut([.. renderers.Select(renderer => renderer.Owner)], round.Lesson.Explanation);
        if (round.Lesson.PartByPart is { Count: > 0 } parts)
        {
            var looks = parts
                .Append(round.Lesson.Shown[0])
                .Select(part => style.PictureOf(Frame(stage, [part], style)[0]))
                .ToArray();
            round.Solved.Speech.AsNamed(
                looks.Length,
                round.Lesson.Explanation,
                (part, _) => renderers[0].Sprite = looks[part]
            );
        }
        if (round.Lesson.Answered is not { } answered)
            return;
        var whole = Frame(stage, [answered], style);
        round.FillsGap(
            () =>
            {
                Arrange(renderers, whole, style, areNew: false);
                renderers[0].Owner.Play(Motions.Swell);
            },
            at: PictureIn(renderers[0].Owner, whole[0], style)
        );
    }

    /// <summary>The part of a page or speech bubble on which its picture is.</summary>
    private static SceneObject PictureIn(SceneObject subject, Mounted picture, SubjectStyle style)
    {
        if (style.On is not { } holder)
            return subject;
        var scale = picture.Whole.Size.X / holder.Sprite.Size.X;
        var part = new SceneObject("Picture", subject)
        {
            Position = subject.Position + scale * holder.FaceCenter,
            Opacity = 0,
        };
        var size = scale * holder.FaceSize;
        part.Add(new SpriteRenderer { Sprite = picture.Bare.Fitted(size.X, size.Y) });
        return part;
    }

    private static T Placed<T>(this T result, Stage stage)
    {
        stage.OwnSubjects();
        return result;
    }

    private static SpriteRenderer Hang(Stage stage, Mounted picture, SubjectStyle style, SceneObject parent)
    {
        var holder = new SceneObject("Subject", parent) { Position = style.Area.Center }.Animated(
            style.Motion,
            Motions.PopIn
        );
        if (style.HolderApart)
            holder.Add(new SpriteRenderer { Order = -11 });
        var shown = stage.Prop(style.PictureOf(picture), holder.Position, parent: holder, order: -10);
        if (style.NeedsHolding)
            (style.HolderApart ? holder : shown).HeldUp(stage, style.Beam);
        if (style.OnLine)
            (style.HolderApart ? holder : shown).Pegged();
        if (style.StandsOnGround)
            shown.Add(new GroundShadow { Thing = shown, Order = -11 });
        return shown.Picture();
    }

    private static void Arrange(SpriteRenderer[] renderers, Mounted[] pictures, SubjectStyle style, bool areNew = true)
    {
        var left = style.Area.Center.X - (pictures.Sum(picture => picture.Whole.Size.X + Gap) - Gap) / 2;
        var narrowest = pictures.Select(picture => picture.Whole.Size.X).DefaultIfEmpty().Min();
        foreach (var (renderer, picture) in renderers.Zip(pictures))
        {
            var holder = renderer.Owner.Parent!;
            var level = style.OnLine ? style.Area.Max.Y - picture.Whole.Size.Y / 2 : style.Area.Center.Y;
            holder.Position = new Vector2(left + picture.Whole.Size.X / 2, level);
            holder.Get<SpriteRenderer>()?.Sprite = picture.Holder;
            renderer.Sprite = style.PictureOf(picture);
            var posts = renderer.Get<BoardPosts>();
            (posts ?? holder.Get<BoardPosts>())?.NarrowestInRow = narrowest;
            if (areNew && posts is not null)
                posts.Rise();
            else if (areNew)
                holder.Require<Animator>().Play(Motions.PopIn.Name);
            left += picture.Whole.Size.X + Gap;
        }
    }

    /// <summary>One scale serves all of a round's pictures, so that they can be compared.</summary>
    private static Mounted[] Frame(Stage stage, IReadOnlyList<Sprite> shown, SubjectStyle style)
    {
        if (shown.Count == 0)
            return [];

        var room = style.Area.Size - Vector2.UnitX * Gap * (shown.Count - 1);
        if (style.On is { } holder)
        {
            var fit = Math.Min(room.X / shown.Count / holder.Sprite.Size.X, room.Y / holder.Sprite.Size.Y);
            return [.. Mounting.All(shown, _ => holder).Select(picture => picture.Scaled(fit))];
        }

        var margin = style.IsBare ? 0 : 2 * Margin;
        var (widest, tallest) = (shown.Max(picture => picture.Size.X), shown.Max(picture => picture.Size.Y));
        var isEven = !style.IsBare && shown.All(picture => picture.Size.X >= NearlyAsWide * widest);
        var scale = Math.Min(
            (room.X - margin * shown.Count) / shown.Sum(picture => isEven ? widest : picture.Size.X),
            (room.Y - margin) / tallest
        );
        scale = Math.Min(scale, MostMagnified);
        return
        [
            .. shown.Select(picture =>
                style.IsBare
                    ? new Mounted(null, picture, picture).Scaled(scale)
                    : OnBoard(stage.Furniture, picture, scale, new(isEven ? widest : picture.Size.X, tallest))
            ),
        ];
    }

    private static Mounted OnBoard(Furniture furniture, Sprite picture, float scale, Vector2 room)
    {
        var size = Vector2.Round((room * scale + new Vector2(2 * Margin)) * Screen.PixelsPerUnit);
        var board = furniture.Board((int)size.X, (int)size.Y);
        return new Mounted(
            board,
            Mounting.Resized(picture, scale),
            Mounting.Compose(board, picture, scale, Vector2.Zero)
        );
    }
}
