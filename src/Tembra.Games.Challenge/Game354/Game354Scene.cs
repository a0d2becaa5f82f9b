/*
 * Builds a savanna where a fairy's wand casts at the right picture, and the animal from it then
 * joins a row behind. The list of animals, one for each round, supplies both the cast and that
 * row. Animals are placed hidden while the scene is built, and a round's Solved story brings its
 * own one out. Suits limits which rounds can be dealt, and in which challenge.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Challenge.Sets.MagicTrails;
using Tembra.Games.Sets.AnimalSizes;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game354;

/// <summary>On the savanna, a fairy's wand brings the animal that is asked for out of its picture.</summary>
public sealed class Game354Scene() : ChallengeScene(354, Setting.Savanna, new AnimalBodies(level: 2))
{
    private static readonly Vector2 FairyPlace = new(0, 2.7f);
    private static readonly Vector2 TipOfWand = new(1.35f, 0.5f);
    private static readonly Sprite WaterHole = Drawn.Sprite(
        "fish's pool",
        s => s.Pool(0, 0, 84, 24, Paints.Water),
        Posture.Floats
    );

    /// <summary>What the fish is under.</summary>
    private static readonly Sprite NearWater = Drawn.Sprite(
        "near half of the fish's pool",
        s => s.Flat(Oval(0, 0, 84, 24) & Box(-84, 4, 168, 24), Paints.Water.Light(0.25f)),
        Posture.Floats
    );

    public override Sprite Icon => Actor.Fairy.Portrait;
    protected override Line Story =>
        new("This fairy brings pictures to life!", "¡Esta hada les da vida a los dibujos!");

    /// <summary>The fairy has wings too, and fur is asked for before the zebra, which has some, comes to life.</summary>
    protected override bool Suits(Round round, int challenge) =>
        round.Right[0].Value != Pictures.Butterfly && (round.Right[0].Value == Pictures.Rabbit) == (challenge == 1);

    protected override void Build(Stage stage)
    {
        var animals = stage.Each(round => round.Lesson.Right[0].Picture);
        var fairy = stage
            .Prop(Actor.Fairy.In(Stance.Gives).WithPivot(0.5f, 0.5f), FairyPlace, size: 2.4f)
            .Animated(Motions.Bob);
        // As a child of the fairy, the wand follows her when she bobs and spins.
        stage.Prop(Pictures.Wand, FairyPlace + new Vector2(1, 0.1f), size: 1, parent: fairy, order: 1);
        stage.HowToPlay = new("Show the fairy the right picture.", "Enséñale al hada el dibujo correcto.");
        // The magic starts at (1.35, 3.2), a point fixed in the scene. It has to be moved along
        // with the fairy's place and the wand's.
        stage.Casts(
            FairyPlace + TipOfWand,
            animals,
            WrongAnswerRule.Standard,
            new()
            {
                On = Holders.Frame,
                Size = new(2.8f, 2.5f),
                Layout = Layout.Ground(-3.8f),
            }
        );
        foreach (var round in stage.Rounds)
        {
            // Size follows the ratio between the height of the to-scale picture and that of the
            // plain one, so animals keep their proportions. A to-scale height of half the plain
            // one gives 1.6 × 0.5 = 0.8.
            var alive = stage
                .Standing(
                    animals[round.Index],
                    new Vector2(stage.InRow(round, 2), -0.8f),
                    1.6f * animals[round.Index].ToScale().Size.Y / animals[round.Index].Size.Y,
                    order: -2
                )
                .Hidden();
            if (round.Right.Choice.Value == Pictures.Fish)
            {
                // The fish, at order -2, lies between the whole pool at -4 and its near half at
                // -1, and so looks as if it were in the water. Both pool parts take the position
                // before the fish is lowered by 0.25, so this order of lines matters.
                stage.Prop(WaterHole, alive.Position, order: -4);
                stage.Prop(NearWater, alive.Position, order: -1);
                alive.Position -= 0.25f * Vector2.UnitY;
            }
            // The poof comes before the animal is shown, to cover its sudden appearance. Its place
            // is read here, after a fish has been lowered.
            round
                .Solved.Story.Play(fairy, Motions.Spin)
                .Effect(Fx.Poof, alive.Position + Vector2.UnitY, 1.4f)
                .Show(alive)
                .Play(alive, Motions.Hop)
                .Sound(Sounds.Drum);
        }
    }
}
