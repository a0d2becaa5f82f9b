/*
 * Builds the moon scene: three piloted saucers in the backdrop, a row to complete, the answer
 * planets, and the scripted intro and ending. Build makes the saucers first, because the
 * controller takes them, their pilots and the trail, and the script sections then signal the
 * controller's methods. Control runs both ways: a tap makes the controller jump to a time pinned
 * here, while an invitation that nobody answers runs on and calls the controller itself. After the
 * choice the first saucer plays the part of the chosen one, so the leaving deals only with that
 * saucer and the ending only with which pilot is active.
 */
using Game = Tembra.Games.Challenge.Game620.ChallengeController_Game620;

namespace Tembra.Games.Challenge.Game620;

/// <summary>
/// On the moon, the child counts in tens, and an alien of their choice paints a rainbow on each right planet.
/// </summary>
public sealed class Game620Scene() : ChallengeScene(620, Setting.Moon, new MissingNumber(level: 4))
{
    /// <summary>
    /// Length of the selectedUfo and gaExit clips. The waits in WriteChoice and WriteLeaving add a
    /// margin to it, so a changed flight shifts the swap and the ending along with it.
    /// </summary>
    private const float FlightTime = 1.2f;
    private const float RayWidth = 0.12f;

    private static readonly Vector2 Middle = new(0, -2.2f);
    private static readonly Vector2 Home = new(3.9f, -3.4f);
    /// <summary>
    /// Places for the two friends in the ending. With the ship landed at x = 3.9, the three stand
    /// 3.6 apart: -3.3, 0.3 and 3.9.
    /// </summary>
    private static readonly Vector2[] Hovering = [new(-3.3f, -2.3f), new(0.3f, -2.3f)];
    /// <summary>
    /// The order is shared by the saucers, the pilots and the friends, which are matched by place.
    /// The first entry needs offset 0: its saucer stands in for whichever was chosen, and its
    /// flight home is reckoned from Middle.
    /// </summary>
    private static readonly (string Colour, int Pilot, float Offset)[] Aliens =
    [
        ("Green", 0, 0),
        ("Pink", 2, -3.7f),
        ("Blue", 1, 3.7f),
    ];

    public override Sprite Icon => Pictures.Alien;

    protected override Line Story =>
        new("Help the flying saucer find its way home!", "¡Ayuda al platillo volador a volver a casa!");

    protected override void Build(Stage stage)
    {
        var pad = stage.Prop(Spacecraft.LandingPad, Home, size: 3, parent: stage.Backdrop, order: -10).Hidden();
        var saucers = Array.ConvertAll(Aliens, alien => Saucer(stage, alien.Colour, alien.Pilot, alien.Offset));
        var cabin = saucers[0].Part(Game.Cabin);
        // The other two pilots already sit hidden in the first saucer's cabin. SwapAlien can then
        // show the chosen one there and drop the saucer it came in. The names let a part be found
        // by colour.
        var others = Array.ConvertAll(
            Aliens[1..],
            alien =>
                stage.Prop(Creatures.Pilot(alien.Pilot), Middle, parent: cabin, order: 1).Named(alien.Colour).Hidden()
        );

        var game = stage.Controller(
            new Game
            {
                alienList = saucers,
                pilots = [cabin.Part(Aliens[0].Colour), .. others],
                trailRenderer = Fx.AddTrail(new SceneObject("Trail", cabin)),
                keyboardAccessibilityManagerInstance = new(),
            }
        );
        game.trailRenderer.Width = RayWidth;
        // The stage and the controller must share one keyboard object, or ResetMethod would
        // release the highlight of a keyboard that the stage doesn't use.
        stage.Keyboard = game.keyboardAccessibilityManagerInstance;
        var row = stage.SharedSubjects(
            new()
            {
                On = Holders.Star,
                Area = new(new(-3.4f, 2.1f), new(3.4f, 4.4f)),
                Motion = Motions.Bob,
            }
        );
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = Holders.Planet,
                Size = new(2.6f, 2.2f),
                Layout = Layout.Row(0.7f, width: 10.5f),
                Children = [OptionPart.Holder, OptionPart.Picture],
                Motion = Motions.Bob,
                Input = () => new InteractionManager_Game620(),
                FreshEachRound = true,
            }
        );
        stage.FillsGaps(row, Holders.Star);
        // OnCorrect looks up the rainbow by the name Game.Cloud among the parts of the tapped
        // planet, so each planet needs its own. It sits 0.75 above the planet's centre and behind
        // it, hidden until then.
        foreach (var planet in stage.Rounds.SelectMany(round => round.Options).Select(option => option.Object))
            stage
                .Prop(Pictures.Rainbow, planet.Position + new Vector2(0, 0.75f), size: 2, planet, order: -2)
                .Named(Game.Cloud)
                .Hidden()
                .Add(new FadesWith { Leader = planet.Picture() });

        WriteChoice(stage, game, pad);
        WriteLeaving(stage, game);
        SeesFriendsAgain(stage, game);
        stage.Reunites(stage.Found(), level: 1.6f, step: 2);
    }

    private static void WriteChoice(Stage stage, Game game, SceneObject pad)
    {
        var chosen = stage.Script.Pinned("alien chosen", Game.ChosenTime);
        // The wait of 1.4 seconds outlasts the flight of 1.2, so the chosen saucer has reached
        // Middle before SwapAlien puts the first one in its place. An earlier swap would show the
        // saucer jump.
        chosen.Before.Sound(Sounds.SlideUp).Wait(FlightTime + 0.2).Signal(game.SwapAlien).Show(pad).Wait(0.4);
        chosen.End = game.IntroFinished;

        var isInvited = false;
        // If no tap comes, SelectALienByTimeline picks the first saucer. The controller doesn't
        // jump in that case, so GoTo must lead on to the chosen section. After a tap, the
        // controller jumps there by itself.
        stage
            .Intro.After.Say(new("Tap the alien that you want to help.", "Toca al extraterrestre que quieras ayudar."))
            .Signal(() => isInvited = true, "wait for a choice")
            .Wait(Farewells.Patience)
            .Signal(game.SelectALienByTimeline)
            .GoTo(chosen);
        stage.Key.Intro.Add(new Turn(Move.Tap(game.alienList[1])) { When = () => isInvited && !game.isAlienSelect });
    }

    private static void WriteLeaving(Stage stage, Game game)
    {
        var (ship, leaving) = (game.alienList[0], stage.Script.Pinned("saucer leaves", Game.LeavingTime));
        leaving.Before.Sound(Sounds.Rocket).Wait(FlightTime + 0.4);
        leaving.Then(stage.Ending);
        var encore = stage.InvitesAfterwards(
            new("Tap the ship to send it home.", "Toca la nave para mandarla a casa.")
        );
        // CenterTheUFO clears endGamePlayClick, which is what makes the next tap on the ship count
        // as the farewell. Without it InteractionManager_Game620 would ignore that tap.
        encore.Before.Signal(game.CenterTheUFO).OpensToTaps(ship);
        // Without a tap endGamePlayClick is still false, so EndGamePlay only starts the exit
        // flight and GoTo moves the script. A tap sets the flag first, and then EndGamePlay makes
        // the jump.
        encore.After.Wait(Farewells.Patience).Signal(() => game.EndGamePlay(ship), "leave without a tap").GoTo(leaving);
        // The collider serves as the sign that the ship awaits a tap: Dismiss switches it off at
        // the choice and again at the exit.
        stage.Key.Ending.Add(new Turn(Move.Tap(ship)) { When = () => ship.Require<Collider>().Enabled });
    }

    /// <summary>The two that were not chosen have found their way too.</summary>
    private static void SeesFriendsAgain(Stage stage, Game game)
    {
        var friends = Array.ConvertAll(
            Aliens,
            alien =>
            {
                var friend = new SceneObject($"{alien.Colour} friend");
                var saucer = stage.Prop(Spacecraft.DomedSaucer, Vector2.Zero, parent: friend, order: 2);
                stage.Prop(Creatures.Pilot(alien.Pilot), Vector2.Zero, parent: saucer, order: 1);
                saucer.Animated(Motions.Bob).OnShadow();
                return friend.Hidden();
            }
        );
        stage.Ending.Before.Signal(
            () =>
            {
                // Which alien was chosen is known only now, so friends were built for all three
                // and the one whose pilot is active is left out. If Pink was chosen, Green goes to
                // x = -3.3 and Blue to 0.3.
                var others = friends.Where((_, place) => !game.pilots[place].Active);
                foreach (var (friend, at) in others.Zip(Hovering))
                {
                    (friend.Position, friend.Active) = (at, true);
                    friend.Play(Motions.Land(new(at.X, 4)));
                }
            },
            "bring back the others"
        );
    }

    /// <summary>It stays through intro and ending, and so is no part of the play.</summary>
    private static SceneObject Saucer(Stage stage, string colour, int pilot, float offset)
    {
        var saucer = new SceneObject($"{colour} alien", stage.Backdrop)
        {
            Position = Middle + Vector2.UnitX * offset,
            Tag = FocusTags.ExtraOptionsOS,
        };
        // The bobbing belongs to the cabin and the flights to the saucer around it, so the two
        // motions don't overwrite each other.
        var cabin = new SceneObject(Game.Cabin, saucer).Animated(Motions.Bob);
        var hull = stage.Prop(Spacecraft.DomedSaucer, saucer.Position, parent: cabin, order: 2);
        stage.Prop(Creatures.Pilot(pilot), saucer.Position, parent: cabin, order: 1).Name = colour;
        cabin.OnShadow();
        // Collider and animator must both sit on the saucer itself, since Dismiss requires them
        // there.
        saucer.Add(BoxCollider.Over(hull.Picture().LocalBounds));
        saucer.Add(new InteractionManager_Game620());
        // The clips bear the names of the triggers that the controller sets. Their moves count
        // from the saucer's own place: Pink starts at x = -3.7, so selectedUfo moves it by 3.7 to
        // Middle, while flyOff takes it to -7.4 and 10 up. The exit ends 3.9 to the right and 0.3
        // down, at the pad. It starts at scale 1.4 because gaCenterUfo ends there.
        var states = new AnimationSet()
            .OnTrigger(Game.centerIdeal, null)
            .With(
                new AnimationClip(Game.selectedUfo, FlightTime, ClipEnd.Hold).Move(
                    "",
                    (0, 0, 0),
                    (0.4f, 0, 0.6f),
                    (FlightTime, -offset, 0)
                ),
                new AnimationClip(Game.flyOff, 0.8f, ClipEnd.Hold).Move("", (0, 0, 0), (0.8f, offset, 10)),
                new AnimationClip(Game.gaCenterUfo, 0.6f, ClipEnd.Hold).Scale("", (0, 1), (0.6f, 1.4f)),
                new AnimationClip(Game.gaExit, FlightTime, ClipEnd.Hold)
                    .Move("", (0, 0, 0), (0.5f, 1.8f, 1.6f), (FlightTime, Home.X, -0.3f))
                    .Scale("", (0.3f, 1.4f), (FlightTime, 1))
            );
        saucer.Add(new Animator { States = states, BlendTime = 0 });
        return saucer;
    }
}
