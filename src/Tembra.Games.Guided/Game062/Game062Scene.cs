using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;

namespace Tembra.Games.Guided.Game062;

/// <summary>
/// At the tree house, the child finds the plate with the most berries, and a bird takes them to its chicks.
/// </summary>
public sealed class Game062Scene()
    : GuidedScene(62, Setting.TreeHouse, new MostAndFewest(level: 1, Pictures.Strawberry, isPair: true))
{
    /// <summary>In the fork of the tree.</summary>
    private static readonly Vector2 Nest = new(-6.35f, 2.45f);

    private static readonly Sprite Blanket = Drawn.Sprite(
        "berry blanket",
        s => s.Blanket(0, 0, 836, 236, Paints.Cobalt)
    );

    public override Sprite Icon => Pictures.Nest;

    protected override Line Story => new("The baby birds are very hungry!", "¡Los pajaritos tienen mucha hambre!");

    /// <summary>So few berries make only five pairs. One in the middle keeps apart two that would be alike.</summary>
    protected override bool Suits(Round round, int challenge) => challenge != 3 || (int)round.Wrong[0].Value == 3;

    protected override void Build(Stage stage)
    {
        foreach (var side in (float[])[-0.27f, 0.27f])
            stage
                .Prop(Pictures.Chick, Nest + new Vector2(side, 0.42f), size: 0.75f, stage.Backdrop, order: -31)
                .Animated(Motions.Bob);
        stage.TakesAnswers(stage.Prop(Pictures.Nest, Nest, size: 1.35f, stage.Backdrop, order: -30));
        stage.Prop(Blanket, new Vector2(0, -2.8f), order: -15).OnlyHolds(stage);
        var bird = new Courier(stage, Creatures.FlyingBird, perch: new Vector2(0, 2.8f));
        var game = stage.Controller(new GP_Game_062_ChallengeController { birdOption = bird.Load });
        stage.Options(
            new()
            {
                Count = 2,
                On = Holders.Plate,
                Size = new(4, 2.7f),
                Layout = Layout.Ground(-3.85f),
            }
        );
        stage.Reunites(round => round.Answer, level: -3.3f, size: 1.7f);
        stage.Effects.shouldWrongOptionsFadesAfterCorrectAnswer = false;

        stage.Every(round => round.Correct.After).Signal(game.CheckInWrongAns);
        bird.FetchesRightAnswers(game.DeactivateCorrectOptionBeforeBirdFly);
        stage.Ending.Before.Signal(game.ChangeMouthAtEndGame).Sound(Sounds.Chirp);

        // Seen any earlier, they would be counted too.
        foreach (var round in stage.Rounds)
            stage.Ending.Before.Show(
                stage
                    .Prop(
                        Pictures.Strawberry,
                        Nest + new Vector2(stage.InRow(round, step: 0.15f), 0.17f + 0.09f * (round.Index % 2)),
                        size: 0.32f,
                        stage.Backdrop,
                        order: -29
                    )
                    .Hidden()
            );
    }
}
