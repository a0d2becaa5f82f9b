namespace Tembra.Games.Challenge.Game303;

/// <summary>At the harbour, the child hears of a treasure hunt and then retells it from memory, picture by picture.</summary>
public sealed class Game303Scene() : ChallengeScene(303, Setting.Harbour, new AdventureBook(level: 2))
{
    private const float LineHeight = 3;

    public override Sprite Icon => Pictures.TreasureChest;

    protected override Line Story =>
        new("This book is about a treasure hunt!", "¡Este libro trata de la búsqueda de un tesoro!");

    protected override void Build(Stage stage)
    {
        stage.KeepsForEnding();
        var reading = new Reading(stage, Hue.Red);
        var game = stage.Controller(
            new Game_303_Challange_Controller_Override
            {
                IntroPromptTime = reading.PageTimes,
                IntroRepeatPrompt = reading.ReminderTimes,
                book = [reading.Book.Owner],
            }
        );
        reading.OpenedBy(new Game_303_Interaction_manager_Override { IntroInstance = game }, game.IntroPauseTimeLine);
        stage.Options(
            new()
            {
                On = Holders.Crate,
                Size = new(2.8f),
                Layout = Layout.Ground(y: -3.8f),
            }
        );

        var rope = stage
            .Prop(Layout.WashingLine().Furniture!(stage.Scene.Setting), new Vector2(0, LineHeight), order: -8)
            .Hidden();
        stage.Rounds[0].Question.After.Effect(Fx.Poof, reading.Book.Owner, 3).Sound(Sounds.Poof).Show(rope);
        Vector2 Hung(StagedRound round) => new(stage.InRow(round, 1.5f), LineHeight - 0.75f);
        foreach (var round in stage.Rounds)
            stage.Prop(FrameProps.Photo(Hue.At(round.Index)).Sprite, Hung(round), size: 1.4f, rope, order: -7);
        stage.Gathers(
            round =>
                stage.Prop(
                    FrameProps.Photo(Hue.At(round.Index)).With(round.Right.Choice.Picture),
                    Hung(round),
                    size: 1.4f
                ),
            Sounds.Whoosh
        );
    }
}
