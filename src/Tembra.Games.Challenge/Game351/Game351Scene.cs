/*
 * Sets up rounds in which the options are crates and the right one is carried by helicopter to a
 * barge. The controller handles the choosing, while Build queues the flight in each round's solved
 * section. On landing, the crate is exchanged for a hidden picture of the answer that already
 * belongs to the barge. In the ending the barge can therefore sail off with its cargo by moving
 * and shrinking alone.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;

namespace Tembra.Games.Challenge.Game351;

/// <summary>
/// On the coast, the child finds the crate whose word ends with a sound, and a helicopter loads it on a barge.
/// </summary>
public sealed class Game351Scene() : ChallengeScene(351, Setting.Coast.Without("cottage"), new LastSounds(level: 2))
{
    private const float CargoSize = 1.05f;
    private const double LegTime = 0.8;
    private static readonly Vector2 Perch = new(-0.2f, 3.1f);
    private static readonly Vector2 Deck = new(0, 0.55f);

    private const double SailTime = 6;
    private const float FarAway = 0.3f;
    private static readonly Vector2 BesideIsland = new(-2.3f, 0.75f);

    /// <summary>Its pivot is the middle of its deck.</summary>
    private static readonly Sprite Barge = Drawn.Sprite("barge", s => s.Freighter(15, 0, 610, Paints.Cherry));

    public override Sprite Icon => Pictures.Helicopter;
    protected override Line Story =>
        new("Let's load the boat for the island!", "¡Carguemos el barco que va a la isla!");

    /// <summary>Nobody packs an arm in a crate.</summary>
    protected override bool Suits(Round round, int challenge) => !round.Offers(Pictures.Arm);

    protected override void Build(Stage stage)
    {
        stage.Controller(new Game351_ChallengeController());
        stage.Options(
            new()
            {
                On = Holders.Crate,
                Size = new(2.8f),
                Layout = Layout.Ground(-3.7f),
            }
        );
        var barge = stage.Prop(Barge, Deck, order: -9).Animated(Motions.Bob);
        var helicopter = stage.Prop(Pictures.Helicopter, Perch, size: 1.9f, order: 40).Animated(Motions.Bob);

        foreach (var round in stage.Rounds)
        {
            // Berths are 1.1 apart, which leaves 0.05 between pieces of cargo. Their height is
            // 0.55 + 0.525 - 0.05 = 1.025, so the lower edge sinks slightly below the deck line,
            // behind the barge.
            var (crate, berth) = (
                round.Right.Object.Parent!,
                Deck + new Vector2(stage.InRow(round, CargoSize + 0.05f), CargoSize / 2 - 0.05f)
            );
            // A child of the barge, so it follows when the barge sails and shrinks along with it.
            var cargo = stage.Prop(round.Answer, berth, CargoSize, barge, order: -10).Hidden();
            // The helicopter first comes to hover 2 units above the crate's home. Then both travel
            // for one leg, with the helicopter 1.2 above the berth. The crate shrinks to the
            // cargo's width on the way, by 1.05 / 2.1 = 0.5 for an answer 2.1 wide, so that the
            // exchange does not show. The extra 0.1 lets the landing finish first.
            round
                .Solved.After.Sound(Sounds.Whoosh)
                .Move(helicopter, round.Right.Home + 2 * Vector2.UnitY, LegTime)
                .Wait(LegTime)
                .Move(helicopter, berth + 1.2f * Vector2.UnitY, LegTime, hop: 1)
                .Move(crate, berth, LegTime, hop: 1)
                .Scale(crate, CargoSize / round.Answer.Size.X, LegTime)
                .Wait(LegTime + 0.1)
                .Hide(crate)
                .Show(cargo)
                .Sound(Sounds.Thud)
                .Move(helicopter, Perch, LegTime);
        }

        foreach (var option in stage.Rounds[0].Options)
            stage.Ending.Before.Hide(option.Object.Parent!);
        // Move and Scale take the same time, so the barge seems to sail into the distance and is
        // at 0.3 of its size when it reaches the island.
        stage.Ending.Before.Sound(Sounds.ShipHorn).Move(barge, BesideIsland, SailTime).Scale(barge, FarAway, SailTime);
    }
}
