/*
 * Stages a word game in which the crate with the right word swings onto a ship and is replaced by
 * a container bearing the same answer. The containers are children of the ship, so they sail off
 * with it at the end. Round 5 differs: its crate stays until round 6, where the script signals the
 * controller to fade it out.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;

namespace Tembra.Games.Challenge.Game154;

/// <summary>
/// At the harbour, the child finds the word that is called out. It is swung on board, and the cargo piles up.
/// </summary>
public sealed class Game154Scene() : ChallengeScene(154, Setting.Harbour, new SightWords(level: 3))
{
    private const float OnDeck = 0.565f;
    private const float AtHorizon = 0.6f;
    private const double SailingTime = 5;

    private static readonly Vector2 Mooring = new(0, 0.95f);
    private static readonly Sprite Freighter = Drawn.Sprite(
        "word freighter",
        s =>
        {
            s.Freighter(-5, -26, 590, Paints.Cobalt);
        }
    );

    public override Sprite Icon => Pictures.Ship;
    protected override Line Story =>
        new("This ship takes words across the sea!", "¡Este barco lleva palabras por el mar!");
    /// <summary>
    /// This gives 5 + 1 = 6 rounds, since the kept crate needs a following round to be taken away
    /// in.
    /// </summary>
    protected override int RoundCount => Game154_ChallengeConOverrideScript.KeptChallenge + 1;

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new Game154_ChallengeConOverrideScript());
        var ship = stage.Prop(Freighter, Mooring);
        stage.Options(
            new()
            {
                Count = 4,
                On = Holders.Crate,
                Layout = Layout.Ground(y: -3.7f),
                Children = [],
                FreshEachRound = true,
            }
        );
        foreach (var round in stage.Rounds)
        {
            var crate = round.Right.Object;
            // Containers stack in rows of three. Index 4 is column 1, row 1, which is (-0.3, 2.19)
            // from the mooring.
            var container = stage
                .Prop(
                    round.Answer,
                    Mooring + new Vector2(1.3f * (round.Index % 3) - 1.6f, 0.93f + 1.26f * (round.Index / 3)),
                    size: 1.3f,
                    parent: ship,
                    order: -1
                )
                .Hidden();
            // Move and Scale run together for one second, and the Wait of the same length makes
            // the thud fall on the landing.
            round
                .Solved.After.Sound(Sounds.SlideUp)
                .Move(crate, container.Position, 1, hop: 1.5f)
                .Scale(crate, OnDeck, 1)
                .Wait(1)
                .Sound(Sounds.Thud)
                .Play(ship, Motions.Squash);
            if (round.Number != Game154_ChallengeConOverrideScript.KeptChallenge)
            {
                round.Solved.After.Show(container).Wait(0.3).Hide(crate);
                continue;
            }
            // The crate's holder moves out of its round and under stage.Play, so that it can stay
            // in sight when the round changes.
            crate.Parent!.Parent = stage.Play;
            round.Data.keepsOptions = true;
            // Number counts from one, so as an index it gives the next round. There, FadeOutOpt
            // looks up ChallengeId - 2, which is 6 - 2 = 4, the index of challenge 5.
            stage
                .Rounds[round.Number]
                .Question.Before.Say(new("There is room for just one more!", "¡Solo cabe una más!"))
                .Show(container)
                .Wait(0.3)
                .Signal(game.FadeOutOpt);
        }
        stage
            .Ending.Before.Sound(Sounds.ShipHorn)
            .Scale(ship, AtHorizon, SailingTime)
            .Move(ship, Mooring + new Vector2(-1.5f, -0.25f), SailingTime);
    }
}
