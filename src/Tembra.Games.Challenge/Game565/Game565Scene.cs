/*
 * Sets up a round-based tapping game with four balloon options, a rabbit and a row of flowers on
 * one path. Build places what stands there from the start, then hooks a new flower and the
 * rabbit's hop to the right answer of each round.
 */
namespace Tembra.Games.Challenge.Game565;

/// <summary>
/// Four balloons with faces float over the meadow, and each feeling that is found grows a flower for the rabbit.
/// </summary>
public sealed class Game565Scene() : ChallengeScene(565, Setting.Meadow, new Feelings(level: 3))
{
    private const float Path = -3.8f;
    private static readonly Thing[] Flowers = [Pictures.Sunflower, Pictures.Tulip, Pictures.Rose];

    protected override Line Story => new("Let's cheer up the rabbit with flowers!", "¡Alegremos al conejo con flores!");

    protected override void Build(Stage stage)
    {
        stage.Controller(new ChallengeControllerOveride_Game565());
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = Holders.Balloon,
                Size = new(4.2f),
                Layout = Layout.Arc(y: 1, rise: 0.9f),
                Motion = Motions.Bob,
            }
        );
        var rabbit = stage.Standing(Pictures.Rabbit, new Vector2(3.9f, Path), size: 1.9f).Animated(Motions.Breathe);
        // Place 0 is filled before the first round, so the rabbit starts with one flower and the
        // rounds add theirs beside it.
        Grow(place: 0);
        stage.Earns(round => Grow(round.Number), Sounds.Pop);
        stage.Reunites(round => round.Answer, level: 0.7f, step: 2.2f, size: 3);
        foreach (var round in stage.Rounds)
            if (round.Lesson.Told is { } told)
                stage.Standing(
                    FrameShapes.Signpost(Hue.Orange).With(told),
                    new Vector2(0, -2.1f),
                    size: 2.2f,
                    round.Group
                );
        stage.Every(round => round.Correct.After).Play(rabbit, Motions.Hop).Effect(Fx.Hearts, rabbit).Wait(0.7);

        // Flowers run leftwards from x 2.2 in steps of 1.3 and repeat after three kinds: place 1
        // is a tulip at 0.9, place 3 a sunflower again at -1.7.
        SceneObject Grow(int place) =>
            stage.Standing(Flowers[place % Flowers.Length], new Vector2(2.2f - 1.3f * place, Path), size: 1.4f);
    }
}
