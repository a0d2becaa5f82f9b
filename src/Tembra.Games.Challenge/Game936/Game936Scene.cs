/*
 * Shows the picture of the round on a single board object, whose renderer is handed to the
 * controller, and offers four blocks to choose from. After a correct answer the picture moves left
 * and the right block is tossed to the other side. The next question first puts the board object
 * back, then changes its picture. A question runs on into a section in which the blocks hop.
 */
namespace Tembra.Games.Challenge.Game936;

/// <summary>
/// In the classroom, a picture appears on the whiteboard, and the child finds the block with its first sound.
/// </summary>
public sealed class Game936Scene() : ChallengeScene(936, Setting.Classroom, new LetterSounds(level: 3))
{
    private const float PictureSize = 2.3f;
    private static readonly Vector2 Board = new(0, 2.1f);

    /// <summary>How far a picture and its letter are from the middle of the board, once they share it.</summary>
    private static readonly Vector2 Aside = new(1.35f, 0);

    public override Sprite Icon => Pictures.Paintbrush;

    protected override Line Story =>
        new("I will paint some pictures on the board.", "Voy a hacer unos dibujos en el pizarrón.");

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Nothing);
        var board = new SceneObject("Board", stage.Play) { Position = Board };
        var game = stage.Controller(
            new GameLetterSoundCorrespondenceL3_ChallengeController
            {
                sparkle = Fx.Sparkle.Create(),
                boardImages = stage.Each(round => stage.ExampleOf(round).Sprite.Fitted(PictureSize, PictureSize)),
                boardImage = board.Add(new SpriteRenderer()),
            }
        );
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = Holders.Block,
                Layout = Layout.Ground(y: -3, width: 9.6f),
            }
        );
        stage.Exhibits(game.boardImages, Board, step: 1.55f);
        stage.Reunites(round => round.Answer, level: -3.6f, step: 1.55f, size: 1.45f);
        foreach (var round in stage.Rounds)
        {
            // The correct cue of the round before may have left the board object at x = -1.35, so
            // it returns to 0 before the new picture pops in.
            round
                .Question.Before.Signal(() => board.Position = Board, "back to the middle")
                .Sound(Sounds.Scribble)
                .Signal(game.ChangeBoardImage)
                .Play(board, Motions.PopIn);
            // Picture and block end up at x = -1.35 and x = 1.35, the same distance from the
            // middle.
            round.Correct.Before.Move(board, Board - Aside, Tossing.Time);
            stage.Toss(round.Correct.Before, round.Right, Board + Aside, size: 2.2f, round.Group);

            // The blocks hop in turn, 0.3 s apart, so four of them take 4 * 0.3 = 1.2 s.
            var beckoning = round.Section("blocks hop", controller => controller.PauseTimeline);
            foreach (var option in round.Options)
                beckoning.Speech.Play(option.Object, Motions.Hop).Wait(0.3);
            round.Question.RunsOnInto = beckoning;
        }
    }
}
