namespace Tembra.Games.Challenge.Game315;

/// <summary>Over the hills, letters drift by on clouds, and the one that is named falls and comes up as a flower.</summary>
public sealed class Game315Scene() : ChallengeScene(315, Setting.Hills, new LetterNames(level: 4))
{
    private const float FirstPlace = 7;
    private const float Apart = 2.9f;
    private const float CloudSize = 2.7f;

    /// <summary>A cloud further left is about to leave the window.</summary>
    private const float InGoodTime = -4;

    public override Sprite Icon => Holders.Cloud.With(base.Icon);

    protected override Line Story =>
        new("The wind is blowing letters across the sky!", "¡El viento lleva letras por el cielo!");

    protected override int RoundCount => 13;

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(
            new Game_315_2A_ChallangeController
            {
                sparkle = Fx.Sparkle.Create(),
                poof = new(size: 2),
                whistleSfx = Sounds.SlideDown,
                fallYPos = new(0, -9),
            }
        );
        stage.HowToPlay = Patter.TapIt;
        stage.Rules.shouldSkipAfter3WrongAns = true;
        stage.Effects.shouldWrongAnswerFade = false;
        foreach (var round in stage.Rounds)
        {
            LayRow(stage, round);
            round.FailedPrompt.Speech.Clear().Say(round.Lesson.Reminder);
            round.Correct.End = game.PauseTimeline;
            var wrong = round.Options[round.Options.IndexOf(round.Right) - 1].Object;
            round.Turns.Add(
                new Turn(Move.Tap(round.Right.Object), Move.Tap(wrong))
                {
                    When = () =>
                        game is IGameCourse { AwaitsAnswer: true }
                        && round.Right.Object.Require<Collider>().Enabled
                        && wrong.Position.X > InGoodTime,
                }
            );
        }
        stage.Sprouts(
            round =>
                stage.Standing(
                    Holders.Flower(Hue.At(round.Index)).With(round.Right.Choice.Picture),
                    new Vector2(stage.InRow(round, 0.75f), -3.8f + 1.2f * (round.Index % 2)),
                    size: 1.4f,
                    order: -1 - round.Index % 2
                ),
            Sounds.Pop
        );
    }

    /// <summary>The rows grow longer, and the wanted letter never leads one: the question has to be heard first.</summary>
    private static void LayRow(Stage stage, StagedRound round)
    {
        var length = round.Number switch
        {
            < 8 => 5,
            < 13 => 6,
            _ => 7,
        };
        var (lesson, rightPlace) = (round.Lesson, 1 + round.Number * 7 % (length - 1));
        for (var place = 0; place < length; place++)
        {
            var choice = place == rightPlace ? lesson.Right[0] : lesson.Wrong[place % lesson.Wrong.Count];
            var look = Mounting
                .All([choice.Picture], _ => Holders.Cloud)[0]
                .Scaled(CloudSize / Holders.Cloud.Sprite.Size.X);
            var at = new Vector2(FirstPlace + Apart * place, place % 2 == 0 ? 2.4f : 1);
            var cloud = stage.Prop(look.Holder!, at, parent: round.Group);
            var letter = stage.Prop(look.Bare, at, parent: cloud);
            letter.Add(new BoxCollider { Size = new(2.2f, 1.7f) });
            round.Offer(letter.AsOption(new Game_315_2A_InteractionManager()), choice, place == rightPlace);
        }
    }
}
