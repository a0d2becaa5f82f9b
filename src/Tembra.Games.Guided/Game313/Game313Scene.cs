/*
 * Stages a rhyming game in which a fairy fetches the right picture and each round earns a tulip.
 * The fairy's courier comes first because the controller needs its Load, and the courier in turn
 * is given the controller's DeactivateCorrectOption once the options are laid out. The shown words
 * are kept in a variable, so that each can float away when its round is solved.
 */
namespace Tembra.Games.Guided.Game313;

/// <summary>
/// At the waterfall, the child finds the picture that rhymes, and a fairy makes a flower grow with it.
/// </summary>
public sealed class Game313Scene() : GuidedScene(313, Setting.Waterfall, new Rhymes(level: 3))
{
    private const double FloatingTime = 1.4;

    public override Sprite Icon => Actor.Fairy.Portrait;
    protected override Line Story =>
        new("The fairy needs rhymes for her spells!", "¡El hada necesita rimas para sus hechizos!");

    protected override void Build(Stage stage)
    {
        var fairy = new Courier(stage, Actor.Fairy.Portrait, perch: new Vector2(3.6f, 2.4f), hasHands: true);
        var game = stage.Controller(new GP_Game_313_ChallangeController { birdOption = fairy.Load });
        var words = stage.Subjects(
            new()
            {
                On = Holders.Bubble,
                Area = Bounds.Around(new(-0.4f, 2.8f), new(2.6f)),
                Motion = Motions.Bob,
            }
        );
        stage.Options(
            new()
            {
                Count = 2,
                On = Holders.Stone,
                Size = new(3.6f, 3),
                Layout = Layout.Ground(),
                Children = OptionStyle.Cards,
            }
        );
        // Each sign joins the first shown picture with its rhyme, so the ending shows the pairs
        // whole.
        stage.Reunites(
            round => Holders.Sign().With(Groups.Line(round.Lesson.Shown[0], round.Lesson.Right[0].Picture)),
            level: -2.75f,
            step: 1.95f,
            size: 1.85f
        );
        // The controller's PromptsAfterMistakesIn still answers no for challenge 3.
        stage.Rules.isPromptAfterWrongAnswer = true;
        stage.PointsAtOptionsWith(game.OptionWiggle);
        // What rhymes leaves together.
        foreach (var (round, shown) in stage.Rounds.Zip(words))
            round.Solved.After.Signal(() => shown[0].Owner.MoveBy(5 * Vector2.UnitY, FloatingTime), "float off");
        fairy.FetchesRightAnswers(game.DeactivateCorrectOption);
        stage.Earns(
            round => stage.Standing(Pictures.Tulip, new Vector2(stage.InRow(round, 1.7f), -4.7f), size: 1.1f, order: 8),
            Sounds.Magic
        );
    }
}
