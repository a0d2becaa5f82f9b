/*
 * Lays out six fish and a clam, and writes for each round what follows its solution. Build only
 * fills the sections of the rounds, and the swims and bubbles play later, when a round has been
 * solved.
 */
namespace Tembra.Games.Challenge.Game184;

/// <summary>
/// Under the sea, the child finds the two fish among six that wear one letter, and a clam gains a pearl.
/// </summary>
public sealed class Game184Scene() : ChallengeScene(184, Setting.UnderWater, new LetterPairs(level: 3))
{
    private const double SwimTime = 1.6;
    private static readonly Vector2 Clam = new(0, -3.7f);

    public override Sprite Icon => Pictures.TropicalFish;

    protected override Line Story =>
        new("These fish are looking for their partners!", "¡Estos peces están buscando a su pareja!");

    protected override void Build(Stage stage)
    {
        stage.Controller(new Game_184_ChallengeController { hostCharacter = stage.Cast.Host.Owner });
        stage.Options(
            new()
            {
                Count = 6,
                OnHue = Holders.Fish,
                Size = new(3, 2.2f),
                Layout = Layout.At(
                    new(-3.3f, 2.2f),
                    new(0.2f, 2.7f),
                    new(3.7f, 2.3f),
                    new(-3.5f, -0.7f),
                    new(0, -0.2f),
                    new(3.5f, -0.6f)
                ),
                Motion = Motions.Drift(0.12f),
                // On the back fin, where it hides no letter.
                Mark = size => Marks.Star(size * new Vector2(0.1f, 1.3f)),
                Input = () => new PartnerFish(),
            }
        );
        stage.Prop(Creatures.OpenClam, Clam, order: -6);
        // Each round earns its own pearl, which InRow shifts sideways by round so that they lie
        // next to each other in the clam.
        stage.Earns(
            round => stage.Prop(Groups.Dot(Hue.White), Clam + new Vector2(stage.InRow(round, 0.5f), 0.42f), size: 0.5f),
            Sounds.Pop
        );
        foreach (var round in stage.Rounds)
        {
            // A swim of 14 units takes even the fish laid furthest right, at 3.7, to about -10.3.
            foreach (var fish in round.Options.Where(option => option.IsRight))
                round
                    .Solved.After.Effect(Fx.Bubbles, fish.Object)
                    .Move(fish.Object, fish.Home - Vector2.UnitX * 14, SwimTime);
            // The one wait is added after both moves and lasts as long as a swim, so the section
            // does not close while the fish are on their way.
            round.Solved.After.Sound(Sounds.Bubbles).Wait(SwimTime);
        }
        stage.ReunitesPairs(level: 0.6f, size: 3.6f, rise: 1.9f);
    }
}
