using Brevane.Toolkit;

namespace Brevane.Tarnwick.Tests.Toolkit;

public class ResultTests
{
    [Fact]
    public void A_result_is_its_value_or_its_very_fault()
    {
        var fault = new IOException("gone");
        Assert.Equal("void", default(TryResult).ToString());
        Assert.Equal("True", new TryResult<bool>(true).ToString());
        Assert.Equal((false, ""), (new TryResult<string?>((string?)null).IsFaulted, new TryResult<string?>((string?)null).ToString()));
        Assert.Same(fault, Assert.Throws<IOException>(() => new TryResult<int>(fault).GetValueOrThrow()));
        Assert.Equal("e", Assert.Throws<ArgumentNullException>(() => new TryResult(null!)).ParamName);
    }

    [Fact]
    public void What_must_be_there_is_asked_for_in_the_name_of_the_caller()
    {
        int? none = null;
        string?[] gap = ["a", null, "b"];
        const string Message = $"Expected nullable (in {nameof(What_must_be_there_is_asked_for_in_the_name_of_the_caller)} method) to have value";
        Assert.Equal(Message, Assert.Throws<InvalidOperationException>(() => none.GetOrThrow()).Message);
        Assert.Equal(Message, Assert.Throws<InvalidOperationException>(() => Array.Empty<int>().VerifyNotNullOrEmpty()).Message);
        Assert.Equal(Message, Assert.Throws<InvalidOperationException>(() => gap.GetOrThrowIfNullOrEmptyOrNullItems()).Message);
        Assert.Equal("a", "a".GetOrThrow());
    }

    [Fact]
    public void An_exception_tells_of_those_that_led_to_it()
    {
        var chain = new Exception("A", new Exception("B", new Exception("C")));
        var several = new Exception("A", new AggregateException(new Exception("X"), new Exception("Y")));
        Assert.Equal($"A{Environment.NewLine} > B > C", chain.ExpandInnerExceptions());
        Assert.Equal($"A{Environment.NewLine} > AggregateException > X > Y", several.ExpandInnerExceptions());
    }
}
