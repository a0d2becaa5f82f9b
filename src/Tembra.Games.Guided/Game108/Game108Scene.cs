namespace Tembra.Games.Guided.Game108;

/// <summary>In the cave, an elf asks riddles, and each answer hops into the treasure chest and leaves a gem.</summary>
public sealed class Game108Scene() : GuidedScene(108, Setting.Cave, new Riddles(level: 1))
{
    /// <summary>To both sides of the chest, and the last one before it.</summary>
    private static readonly Vector2[] Gems =
    [
        new(-2.2f, -3.2f),
        new(2.2f, -3.2f),
        new(-3.25f, -3.2f),
        new(3.25f, -3.2f),
        new(0, -4.2f),
    ];

    public override Sprite Icon => Pictures.TreasureChest;
    protected override Line Story =>
        new("This treasure chest gives a gem for every riddle!", "¡Este cofre da una gema por cada adivinanza!");

    protected override void Build(Stage stage)
    {
        var delivery = new Delivery(stage);
        var game = stage.Controller(new GP_Game_108_ChallengeController { birdOption = delivery.Load });
        stage.Options(
            new()
            {
                On = Holders.Bubble,
                Layout = Layout.Arc(y: 1, rise: 1.2f),
                Motion = Motions.Bob,
                Children = OptionStyle.Cards,
            }
        );
        game.sparkles = stage.SparklesAtOptions();
        stage.KeepsWhatFollows();

        // Seen from a corner, with coins in front of it, it stands farther back than its lowest coin.
        var chest = stage.Prop(
            Pictures.TreasureChest.Sprite.OnItsFeet().Resting(Posture.Floats),
            new Vector2(0, -3.7f),
            size: 3
        );
        stage.Prop(Props.Shadow(220), chest.Position + new Vector2(0.05f, 0.33f), order: -1);
        var lid = chest.Position + new Vector2(0, 1.6f);
        foreach (var round in stage.Rounds)
        {
            var gem = stage.Prop(Pictures.Gem, lid, size: 0.95f, order: 2).Hidden();
            delivery
                .Sends(round, game.DeactivateCorrectOption, lid, size: 0.5f)
                .Play(chest, Motions.Wobble)
                .Sound(Sounds.Coin)
                .Show(gem)
                .Move(gem, Gems[round.Index], seconds: 0.6, hop: 1.5f)
                .Wait(0.6);
        }
        stage.Reunites(round => round.Answer, level: 0.6f, step: 1.9f, size: 1.85f);
    }
}
