/*
 * Sets up a missing-letter game in which the options are pictures in magic hats and each round has
 * a board with a gap. The boards are laid out first, so that each round can be tied to the last
 * piece of its own board. The controller must exist before the framed options and the hint are
 * attached to it.
 */
namespace Tembra.Games.Guided.Game618;

/// <summary>In the glade, the child conjures missing letters out of magic hats.</summary>
public sealed class Game618Scene() : GuidedScene(618, Setting.MushroomGlade, new MissingLetter(level: 4))
{
    public override Sprite Icon => Pictures.TopHat;

    protected override Line Story =>
        new("Letters pop out of these magic hats!", "¡De estos sombreros mágicos salen letras!");

    protected override void Build(Stage stage)
    {
        // Each round needs a Passage in the current language. It labels the round's picture here
        // and gives the lettering that fills the gap below.
        stage.Reunites(
            round => Cards.Labelled(round.Lesson.Shown[0], round.Lesson.Passage![Language]),
            level: -3.8f,
            step: 1.8f,
            size: 2
        );
        var boards = stage.Subjects(new() { Area = new(new(-4.4f, 0.9f), new(4.4f, 3.5f)), OnLine = true });
        foreach (var round in stage.Rounds)
            stage.FillsGap(round, boards[round.Index][^1], Lettering.Of(round.Lesson.Passage![Language]));
        var game = stage.Controller(
            new Override_GP_Game_618_ChallengeController
            {
                tutorialId = 2,
                continuouslyOptionRotationId = 0,
                doScale = true,
            }
        );
        stage.FramedOptions(
            game,
            FrameProps.MagicHat,
            new() { Size = new(3.3f), Layout = Layout.Row(-3.7f, width: 9.6f) with { Anchor = 0 } },
            OptionPart.Picture
        );
        stage.PointsOutAfterHint(game.WiggleOptions);
        stage.Every(round => round.Correct.Before).Sound(Sounds.Magic).Wait(0.8);
    }
}
