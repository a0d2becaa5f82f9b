/*
 * Build sets up the whole game once, and the order matters: the feast comes first because the
 * controller takes its monster, crumbs and lines from it. The thought bubble then holds each
 * round's subject, and four rocks are served on the ground as the options. The last calls add
 * praise between rounds and the closing display.
 */
using Tembra.Games.Sets.Rocks;

namespace Tembra.Games.Challenge.Game233;

/// <summary>In the mushroom glade, a monster thinks of a picture and is fed the rock with its first letter.</summary>
public sealed class Game233Scene() : ChallengeScene(233, Setting.MushroomGlade, new FirstLetter(level: 2))
{
    public override Sprite Icon => GladeFeast.Monster;

    protected override Character Host => Character.Borro;

    protected override Line Story => GladeFeast.Story;

    protected override void Build(Stage stage)
    {
        var feast = GladeFeast.On(stage);
        stage.Controller(
            new Game233_ChallengeController
            {
                borroTheRabbit = stage.Cast.Host.Owner,
                monstarObject = feast.Monster,
                rockEatObject = feast.Crumbs,
                yellowLines = feast.YellowLines(),
                monsterEatingSound = Sounds.Munch,
            }
        );
        stage.Subjects(GladeFeast.Thought);
        feast.Serve(
            new()
            {
                Count = 4,
                Layout = Layout.Ground(y: -3.6f),
                Children = [],
            }
        );
        feast.PraisesBetweenRounds();
        stage.ShowsWhatIsEaten(feast.Monster);
        // The finale lines up the picture that each round showed, Lesson.Shown[0], and not the
        // rock that answered it.
        stage.Reunites(round => round.Lesson.Shown[0], level: -4.1f, step: 1.5f, size: 1.1f);
    }
}
