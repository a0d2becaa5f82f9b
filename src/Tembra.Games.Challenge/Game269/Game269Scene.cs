/*
 * Builds a word show in which three monsters stand in a row and the speech bubbles with the
 * answers hang above them. Build hands the monsters to a G269_Challenge_Override and lays out the
 * options over the same row width, so monster and bubble belong together by index, and RecallWords
 * relies on that index too. The options have to be laid out before monsters are linked to them,
 * because the linking reads the Options of the rounds. What moves later is queued on the intro,
 * the option feedback and the ending.
 */
using Tembra.Games.Kit.Pieces;
using Tembra.Games.Sets.WordShows;

namespace Tembra.Games.Challenge.Game269;

/// <summary>
/// On a stage in the park, three monsters each guess a word that is said slowly, and the crowd cheers the right one.
/// </summary>
public sealed class Game269Scene() : ChallengeScene(269, Setting.Park, new Blending(level: 2))
{
    private const float Boards = -1.5f;
    private const float Apart = 3.3f;
    private const int Seats = 7;
    /// <summary>
    /// Should stay in step with the one second that ChangeSortGrpOrder waits, since both start in
    /// the same stretch of the intro.
    /// </summary>
    private const double ClimbTime = 1;

    /// <summary>
    /// The last key repeats the first, so the loop closes without a jump.
    /// </summary>
    private static readonly AnimationClip Cheer = new AnimationClip("cheer", 0.55f, ClipEnd.Loop).Move(
        "",
        (0, 0, 0),
        (0.27f, 0, 0.1f),
        (0.55f, 0, 0)
    );

    public override Sprite Icon => Monsters.Of(Hue.Purple);

    protected override Line Story =>
        new("The monsters are in the word show today!", "¡Hoy los monstruos están en el concurso de palabras!");

    protected override void Build(Stage stage)
    {
        stage.Prop(ShowStage.Of(820), new Vector2(0, Boards), order: -10);
        Hue[] furs = [Hue.Orange, Hue.Purple, Hue.Blue];
        var places = Layout.Row(Boards, furs.Length * Apart).Places(furs.Length, 0);
        var game = stage.Controller(
            new G269_Challenge_Override { monsters = [.. furs.Zip(places, (fur, feet) => Monster(stage, fur, feet))] }
        );
        stage.Options(
            new()
            {
                On = Holders.SpeechBubbleOf(0),
                Size = new(2.9f, 2.6f),
                Layout = Layout.Row(y: 1.85f, width: furs.Length * Apart),
            }
        );
        // The controller gets the index, not the monster, because TapMonster looks up both the
        // option and the monster by it.
        foreach (var (place, monster) in game.monsters.Index())
            monster.OnTap(() => game.TapMonster(place)).Sound = null;
        // They take no touch themselves before the first answer.
        foreach (var (monster, guess) in game.monsters.Zip(stage.Rounds[0].Options))
            stage.Rounds[0].AlsoTappedOn(guess, monster);
        SeatCrowd(stage);
        RecallWords(stage);

        // Has to be index 1, the monster whose order ChangeSortGrpOrder sets to 0.
        var latecomer = game.monsters[1];
        latecomer.Hidden();
        stage
            .Intro.Before.Signal(game.ChangeSortGrpOrder)
            .Sound(Sounds.Boing)
            .Show(latecomer)
            .Play(latecomer, Motions.PopIn)
            .Wait(ClimbTime);
        foreach (var round in stage.Rounds)
        foreach (var (option, monster) in round.Options.Zip(game.monsters))
            if (option.IsRight)
                option.Feedback.Before.Play(monster, Motions.Hop).Sound(Sounds.Applause).Effect(Fx.Confetti, monster);
            else
                option.Feedback.Before.Play(monster, Motions.Wobble);
    }

    /// <summary>In the end, each monster thinks of all that it has guessed right.</summary>
    private static void RecallWords(Stage stage)
    {
        // The key is the index of the right option, which is also the index of a monster. If
        // option 2 is right in two rounds, one bubble with both pictures appears at the home of
        // option 2; a monster that is never right gets no bubble.
        foreach (var guesses in stage.Rounds.GroupBy(round => round.Options.IndexOf(round.Right)))
        {
            var words = Groups.Line([.. guesses.Select(round => round.Right.Choice.Picture)]);
            var thought = stage
                .Prop(Holders.SpeechBubbleOf(0).With(words), stage.Rounds[0].Options[guesses.Key].Home, size: 2.9f)
                .Hidden();
            stage.Ending.Before.Enters(thought);
        }
    }

    private static SceneObject Monster(Stage stage, Hue fur, Vector2 feet)
    {
        var monster = stage.Prop(Monsters.Of(fur, hasHorns: fur != Hue.Purple), feet, size: 2.4f);
        // ChangeSortGrpOrder requires this component on the second monster.
        monster.Add(new SortingGroup());
        return monster;
    }

    private static void SeatCrowd(Stage stage)
    {
        Thing[] friends =
        [
            Pictures.Rabbit,
            Pictures.Squirrel,
            Pictures.Duck,
            Pictures.Hedgehog,
            Pictures.Frog,
            Pictures.Turtle,
            Pictures.Chick,
            Pictures.Rooster,
            Pictures.Skunk,
        ];
        // Nobody in the crowd is an answer.
        var words = stage.Rounds.SelectMany(round => round.Options).Select(option => option.Choice.Value).ToHashSet();
        // Filtering comes before Take, so the nine candidates can lose two to the answers and
        // still fill seven seats. With three lost, six remain and Zip leaves the last place empty.
        var crowd = friends.Where(animal => !words.Contains(animal)).Take(Seats).ToList();
        var cheering = new AnimationSet(Cheer).PacedBy(G269_CrowdCheer.Speed, Cheer);
        foreach (var (animal, feet) in crowd.Zip(Layout.Arc(y: -3.6f, rise: -0.3f, width: 9.8f).Places(Seats, 0)))
        {
            var fan = stage.Standing(animal, feet, size: 1.15f, order: 5);
            fan.Add(new Animator { States = cheering });
            // Its OnStart requires the Animator and sets the Speed parameter that paces the shared
            // clip, so the fans do not bob in unison.
            fan.Add(new G269_CrowdCheer());
        }
    }
}
