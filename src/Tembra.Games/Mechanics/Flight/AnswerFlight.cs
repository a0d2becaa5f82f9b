namespace Tembra.Games.Mechanics;

/// <summary>Right answers travel from where they were tapped or let go to what they complete.</summary>
internal static class AnswerFlight
{
    public const double Time = 0.5;

    /// <summary>By then it has risen all the way, or it would fade before it is seen in its place.</summary>
    private const float Risen = 0.85f;

    /// <summary>What was let go nearer than this is there already.</summary>
    private const float Near = 1.2f;

    /// <summary>How much wider a board is than what is on it.</summary>
    private const float Margins = 0.6f;

    /// <summary>How much of the place an answer takes up at most as it lands.</summary>
    private const float Share = 0.55f;

    /// <summary>What is brought to somebody is put into their hands, and not before their face.</summary>
    private const float InHand = 0.35f;
    private const float HandsBelowMiddle = 0.25f;

    /// <param name="place">Without one, the gap is filled at once.</param>
    public static void Send(StagedRound round, SceneObject? place, Action fill)
    {
        if (place is null)
        {
            fill();
            return;
        }
        var area = place.Get<SpriteRenderer>()?.Bounds ?? Bounds.Of(place.Position);
        // Where the answer is seen just so from then on, it arrives at that size.
        var isAnswer = place.Get<SpriteRenderer>()?.Sprite?.Name == round.Right.Choice.Picture.Name;
        var isGap = isAnswer || round.Lesson.GapAt is not null || !place.IsActive || ShowsGap(place);
        var gap =
            area.Center
            + new Vector2(
                ((round.Lesson.GapAt ?? 0.5f) - 0.5f) * (area.Width - Margins),
                isGap ? 0 : -HandsBelowMiddle * area.Height
            );
        var onTheWay = round.Options.FindAll(option =>
            option is { IsRight: true, Look: not null, Object: { IsActive: true, WorldOpacity: > 0 } }
            && Vector2.Distance(option.Object.Position, gap) > Near
        );
        if (onTheWay.Count == 0)
        {
            fill();
            return;
        }
        foreach (var option in onTheWay)
        {
            var answer = new SceneObject("Answer on its way", round.Group) { Position = option.Object.Position };
            var picture = option.Look!.Bare;
            answer.Add(new SpriteRenderer { Sprite = picture.Readable(), Order = 40 });
            var fit = Math.Min(area.Width / picture.Size.X, area.Height / picture.Size.Y);
            var scale = isAnswer ? fit : Math.Min(1, fit * (isGap ? Share : InHand));
            answer.ScaleTo(scale, Time);
            Onlookers.Watch(answer, 2 * Time);
            var (start, end) = (answer.Position, gap - scale * picture.Bounds.Center);
            answer
                .Animate(0, 1, Time, part => answer.Position = Way(start, end, part))
                .Ease(Ease.Linear)
                .Then(() =>
                {
                    answer.Destroy();
                    if (option == onTheWay[^1])
                        Arrive();
                });
        }

        void Arrive()
        {
            fill();
            if (round.Game.IsLost)
                return;
            Fx.Sparkle.PlayAt(gap);
            place.Play(Comings.Joy(place));
        }
    }

    /// <summary>First along the answers, which are leaving, so that it passes over nothing beside the gap.</summary>
    private static Vector2 Way(Vector2 from, Vector2 to, float part) =>
        new(
            float.Lerp(from.X, to.X, Ease.OutCubic.At(part)),
            float.Lerp(from.Y, to.Y, Ease.InOutQuad.At(Math.Min(1, part / Risen)))
        );

    private static bool ShowsGap(SceneObject place) =>
        place.Get<SpriteRenderer>()?.Sprite?.Name.Contains(Choices.Gap.Name) is not false;
}
