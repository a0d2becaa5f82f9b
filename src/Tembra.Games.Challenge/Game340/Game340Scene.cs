using Tembra.Games.Sets.Belts;

namespace Tembra.Games.Challenge.Game340;

/// <summary>
/// In the cave, shapes ride out of the mine on a belt, and the one that is asked for turns into a gem for the wagon.
/// </summary>
public sealed class Game340Scene() : ChallengeScene(340, Setting.Cave.Cleared, new FlatShapes(level: 4))
{
    private static readonly Vector2 Bed = new(0.8f, -2.1f);

    /// <summary>Where the right shape is seen whole while its sides are counted.</summary>
    private static readonly Vector2 Display = new(-2.4f, -1.9f);

    /// <summary>Where all shapes that have turned into gems are seen again in the end.</summary>
    private static readonly Vector2 Exhibition = new(0, 1.6f);

    public override Sprite Icon => Pictures.Gem;

    protected override Line Story =>
        new("The right shape turns into a gem!", "¡La figura correcta se convierte en gema!");

    protected override void Build(Stage stage)
    {
        var belt = new Conveyor(stage, itemHeight: 0.95f);
        var game = stage.Controller(
            new Override_Game_340_ChallengeController
            {
                OppTimeline = belt.Timeline,
                OppTimelineInitialJump = Conveyor.StartTime,
                SpriteHighlight = stage.Each(_ => Props.Frame(160, 160, Hue.Green)),
                Host = stage.Cast.Host.Owner,
                coveyorBeltGearHandler = belt.Gears,
                conveyrBelt = belt.Belt,
                fadeMat = belt.Cover,
            }
        );
        stage.OwnSubjects();
        // It is there only for the right shape.
        var board = stage.Prop(stage.Furniture.Board(200, 200), Display, order: -3).HeldUp(stage).Hidden();
        stage.Every(round => round.Solved.Before).Show(board);
        stage.Rides(belt, game, Display);
        stage.HowToPlay = new("Tap it as it goes by.", "Toca tu respuesta cuando pase.");
        stage.KeepsWhatFollows();
        stage.Ending.Before.Show(stage.Board(800, 180, Exhibition, order: -3).Hidden());
        stage.Exhibits(stage.Each(round => round.Lesson.Right[0].Picture), Exhibition, step: 1.85f);
        stage.Standing(Pictures.Wagon, Bed - 1.8f * Vector2.UnitY, size: 3, order: 2);
        foreach (var round in stage.Rounds)
        {
            var shape = round.Right.Record.targetObjData[0].targetObject!;
            // On the board it throws no shadow.
            shape.Picture().Sprite = round.Right.Data.optionSprite = shape.Picture().Sprite!.Resting(Posture.Floats);
            var gem = stage.Prop(Gems.Cut(Hue.At(round.Index)), Display, size: 0.85f, order: 1).Hidden();
            round
                .Solved.After.Hide(shape)
                .Hide(board)
                .Effect(Fx.Poof, Display)
                .Show(gem)
                .Play(gem, Motions.PopIn)
                .Sound(Sounds.Coin)
                .Wait(0.7)
                .Move(
                    gem,
                    Bed + new Vector2(0.35f * round.Index - 0.95f, 0.1f + 0.35f * (round.Index % 2)),
                    0.8,
                    hop: 1.2f
                )
                .Wait(0.8);
        }
    }
}
