namespace Tembra.Games.Guided.Game320;

/// <summary>At the pond, a frog croaks a word, and the child taps the lily pad with its picture.</summary>
public sealed class Game320Scene() : GuidedScene(320, Setting.Pond, new ReadTheWord(level: 2))
{
    private static readonly Vector2 Seat = new(0, -2.5f);

    public override Sprite Icon => Pictures.Frog;
    protected override Line Story => new("This frog is learning to read!", "¡Esta rana está aprendiendo a leer!");
    protected override int RoundCount => GP_Game_320_ChallangeController.Words;

    protected override void Build(Stage stage)
    {
        var (word, words) = stage
            .SharedSubjects(
                new() { On = Holders.SpeechBubbleOf(0), Area = Bounds.Around(new(0.5f, 1.3f), new(4.6f, 3.6f)) }
            )
            .Single();
        word.Alpha = 0;
        var delivery = new Delivery(stage);
        var game = stage.Controller(
            new GP_Game_320_ChallangeController
            {
                word = word.Owner,
                oppSpecificWords = words,
                birdOption = delivery.Load,
            }
        );
        stage.Options(
            new()
            {
                Count = 2,
                On = Holders.LilyPad,
                Size = new(3.6f, 2.8f),
                Layout = Layout.At(new(-3.3f, -2.4f), new(3.3f, -2.4f)),
                Motion = Motions.Bob,
                Children = OptionStyle.Cards,
            }
        );
        stage.PointsAtOptionsWith(game.OptionWiggle);
        stage.Every(round => round.Question.Before).Signal(game.FadeInWords).Sound(Sounds.Ribbit).Wait(0.6);

        stage.Prop(Holders.LilyPad, Seat, size: 2.6f, order: -3);
        var frog = stage.Prop(Pictures.Frog, Seat + new Vector2(0, 0.6f), size: 1.7f).Animated(Motions.Breathe);
        foreach (var round in stage.Rounds)
            delivery
                .Keeps(round, game.DeactivateCorrectOption, new Vector2(-2.9f, 1.5f), size: 2, round.Group)
                .Sound(Sounds.Ribbit)
                .Play(frog, Motions.Hop)
                .Effect(Fx.WaterRipple, Seat, 2)
                .Wait(0.8);
    }
}
