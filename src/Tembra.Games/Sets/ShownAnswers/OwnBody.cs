namespace Tembra.Games.Sets.ShownAnswers;

/// <summary>A child who is asked for a part of her body may as well show it on the child that stands on the stage.</summary>
public static class OwnBody
{
    /// <summary>Wherever the child looks just now.</summary>
    private static readonly Dictionary<Thing, Bounds[]> Parts = new()
    {
        [Pictures.Eye] = [Bounds.Around(new(6.5f, -1.76f), new(1.3f, 0.54f))],
        [Pictures.Ear] =
        [
            Bounds.Around(new(5.84f, -1.9f), new(0.4f, 0.6f)),
            Bounds.Around(new(7.25f, -1.9f), new(0.65f, 0.6f)),
        ],
        [Pictures.Nose] = [Bounds.Around(new(6.5f, -1.98f), new(0.6f, 0.28f))],
        [Pictures.Tongue] = [Bounds.Around(new(6.5f, -2.25f), new(0.8f, 0.35f))],
        [Pictures.Hand] =
        [
            Bounds.Around(new(6.05f, -3.05f), new(0.6f, 0.7f)),
            Bounds.Around(new(7.1f, -3.05f), new(0.6f, 0.7f)),
        ],
    };

    public static void AllowPointing(Stage stage)
    {
        foreach (var round in stage.Rounds)
            if (round.Lesson.Right[0].Value is Thing organ && Parts.TryGetValue(organ, out var places))
                ShownElsewhere.Allow(stage, round, point => Array.Exists(places, place => place.Contains(point)));
    }
}
