/*
 * Tests how a Container fills constructors, fields and methods from given arguments, its own
 * bindings and defaults. Create makes a new object, while Inject completes one that exists. The
 * private classes below note or throw what the tests look for.
 */
namespace Brevane.Engine.Composition.Tests;

public class InjectionTests
{
    private readonly Container _container = new();

    public InjectionTests() => _container.BindInstance("Ada", id: "hero");

    [Fact]
    public void What_the_arguments_leave_open_comes_from_the_container_or_stays_at_its_default()
    {
        // "Bob" goes to To and 3 to Pages. From has an id and takes "Ada", the unbound Room
        // becomes null and IsSealed stays true.
        var letter = _container.Create<Letter>("Bob", 3);

        Assert.Equal(new Letter("Bob", "Ada", 3, null), letter);
    }

    [Fact]
    public void A_view_gets_its_fields_first_and_then_its_calls_those_of_the_base_class_before_its_own()
    {
        var view = new HeroView();

        _container.Inject(view, 7);

        // The base class can already name Ada, so fields come before calls. Both methods are
        // private and share a name, and still each runs once.
        Assert.Equal(["base of Ada", "Ada has 7 lives"], view.Log);
        // Nothing is bound under this id, so the field keeps its initial value.
        Assert.Equal("no title", view.Title);
    }

    [Fact]
    public void The_fault_of_a_constructor_or_method_arrives_as_it_was_thrown()
    {
        // Throws accepts the exact type only, so an exception wrapped by reflection would fail
        // here.
        Assert.Throws<TimeoutException>(() => _container.Create<Late>());
        Assert.Throws<TimeoutException>(() => _container.Inject(new LateView()));
    }

    private sealed record Letter(string To, [Inject("hero")] string From, int Pages, IRoom? Room, bool IsSealed = true);

    private abstract class View
    {
        [Inject("hero")] protected readonly string Hero = "";

        public List<string> Log { get; } = [];

        [Inject]
        private void Construct() => Log.Add($"base of {Hero}");
    }

    private sealed class HeroView : View
    {
        [Inject("title")] public readonly string? Title = "no title";

        [Inject]
        private void Construct(int lives) => Log.Add($"{Hero} has {lives} lives");
    }

    private sealed class Late
    {
        public Late() => throw new TimeoutException();
    }

    private sealed class LateView
    {
        [Inject]
        private void Construct() => throw new TimeoutException();
    }
}
