/*
 * Stages a feeding game around GladeFeast's monster. Build sets up the feast and the thought that
 * holds the words, hands both to GP233_ChallengeController, and then serves the rocks. The
 * controller's HighlightedRock sets where the right rock lies as well as which rock glows, so the
 * glow stays on the right answer.
 */
using Tembra.Art.Sketching;
using Tembra.Games.Sets.Rocks;

namespace Tembra.Games.Guided.Game233;

/// <summary>
/// In the mushroom glade, the rock with the first letter of the monster's word glows, until the child can do without.
/// </summary>
public sealed class Game233Scene() : GuidedScene(233, Setting.MushroomGlade, new FirstLetter(level: 1))
{
    private static readonly Sprite Halo = Drawn.Sprite(
        "halo of a rock",
        s =>
        {
            // Nine stars fan out from -80 to 80 degrees in steps of 20, which leaves the ring open
            // opposite the middle star.
            for (var degrees = -80; degrees <= 80; degrees += 20)
                s.Put(ray => ray.Bold(Forms.Star(0, -130, 15), new Ink(Palette.Yellow), 2), 0, 24, degrees: degrees);
        }
    );

    public override Sprite Icon => GladeFeast.Monster;

    protected override Character Host => Character.Borro;

    protected override Line Story => GladeFeast.Story;

    protected override int RoundCount => 6;

    protected override void Build(Stage stage)
    {
        var (feast, (thought, words)) = (GladeFeast.On(stage), stage.SharedSubjects(GladeFeast.Thought)[0]);
        var game = stage.Controller(
            new GP233_ChallengeController
            {
                borroTheRabbit = stage.Cast.Host.Owner,
                monstarObject = feast.Monster,
                rockEatObject = feast.Crumbs,
                referenceObject = thought.Owner,
                monsterEatingSound = Sounds.Munch,
                referenceImage = words,
            }
        );
        // HighlightedRock gives place 0 in round 1, place 1 in rounds 2 to 4, and null, so no set
        // place, in rounds 5 and 6.
        feast.Serve(
            new()
            {
                Layout = Layout.Ground(y: -3.7f),
                Size = new(2.6f, 2),
                Mark = _ => Halo,
                RightAt = GP233_ChallengeController.HighlightedRock,
            }
        );
        feast.PraisesBetweenRounds();
        // The controller's OpenChallenge turns the glow on under this flag, so the Halo would not
        // light up there without it.
        stage.Rules.isPromptSameAsQustion = true;
        stage.Every(round => round.Correct.Before).Signal(game.CharacterAnimation);
        stage.ShowsWhatIsEaten(feast.Monster);
        stage.Reunites(round => round.Lesson.Shown[0], level: -4.1f, step: 1.5f, size: 1.1f);
    }
}
