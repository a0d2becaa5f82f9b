namespace Tembra.Games.Mechanics;

/// <summary>Right answers travel from where they were tapped or let go to what they complete.</summary>
internal static class AnswerFlight
{
    private const double Time = 0.5;
    private const float Height = 0.7f;

    /// <summary>What was let go nearer than this is there already.</summary>
    private const float Near = 1.2f;

    /// <summary>How much of a board is taken up by what is on it.</summary>
    private const float Filled = 0.75f;

    /// <summary>How much of the place an answer takes up at most as it lands, so that it hides nobody there.</summary>
    private const float Share = 0.55f;

    /// <param name="place">Without one, the gap is filled at once.</param>
    public static void Send(StagedRound round, SceneObject? place, Action fill)
    {
        if (place is null)
        {
            fill();
            return;
        }
        var area = place.Get<SpriteRenderer>()?.Bounds ?? Bounds.Of(place.Position);
        var gap = area.Center + Vector2.UnitX * ((round.Lesson.GapAt ?? 0.5f) - 0.5f) * Filled * area.Width;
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
            answer.Add(new SpriteRenderer { Sprite = picture, Order = 40 });
            var fit = Share * Math.Min(area.Width / picture.Size.X, area.Height / picture.Size.Y);
            answer.ScaleTo(Math.Min(1, fit), Time);
            answer
                .ArcTo(gap, Height, Time)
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
            Fx.Sparkle.PlayAt(gap);
            place.Play(Comings.Joy(place));
        }
    }
}
